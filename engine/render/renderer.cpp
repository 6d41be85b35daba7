#include "engine/render/renderer.hpp"

#include <ranges>

#include "engine/render/collider.hpp"
#include "engine/render/sprite_renderer.hpp"
#include "engine/render/wrappers.hpp"
#include "engine/scene/world.hpp"

namespace engine {

// ---- the list

/// What an object finds around it on the way down the tree.
struct Renderer::Surroundings {
  const Canvas* canvas = nullptr;
  /// Below a canvas or a wrapper everything has this key, and so stays in the order of the tree.
  std::optional<Key> key;
  std::vector<Wrapper*> wrappers;

  Key KeyFor(Sorting sorting, std::uint32_t place) const { return key.value_or(Key{sorting, place}); }
};

void Renderer::Refresh() {
  if (_version == _world.GetTreeVersion()) return;
  _version = _world.GetTreeVersion();
  _lastPlace = 0;
  _steps.clear();
  _runs.clear();
  _masks.clear();
  for (Scene* scene : _world.GetScenes()) Collect(scene->GetRoot(), {});
  std::ranges::stable_sort(_steps, {}, &Step::key);
  for (std::size_t i = 0; i < _steps.size(); ++i) {
    if (i == 0 || _steps[i].canvas != _steps[i - 1].canvas) _runs.push_back({_steps[i].canvas, i, i});
    _runs.back().end = i + 1;
  }
}

void Renderer::Collect(const Object& object, Surroundings around) {
  if (!object.IsActiveInTree()) return;
  std::uint32_t place = ++_lastPlace;
  std::vector<Wrapper*> opened;
  const SortingGroup* group = nullptr;
  for (auto& component : object.GetComponents()) {
    if (!component->IsRunning()) {
      if (!around.canvas && dynamic_cast<Canvas*>(component.get())) return;
      continue;
    }
    if (auto* canvas = dynamic_cast<Canvas*>(component.get())) {
      around.canvas = canvas;
      around.key = {canvas->GetSorting(), place};
      opened = around.wrappers;  // it leaves the place in the list that they were opened at
    } else if (auto* wrapper = dynamic_cast<Wrapper*>(component.get())) {
      around.key = around.KeyFor({}, place);
      around.wrappers.push_back(wrapper);
      opened.push_back(wrapper);
    } else if (auto* found = dynamic_cast<SortingGroup*>(component.get())) {
      group = found;
    }
  }

  for (Wrapper* wrapper : opened) _steps.push_back({*around.key, around.canvas, nullptr, wrapper, false});
  if (group) {
    std::size_t first = _steps.size();
    Key key = around.KeyFor(group->GetSorting(), place);
    CollectBelow(object, {around.canvas, std::nullopt, around.wrappers});
    SortGroup(first, key, around.canvas);
  } else {
    CollectBelow(object, around);
  }
  for (std::size_t i = opened.size(); i-- > 0;)
    _steps.push_back({*around.key, around.canvas, nullptr, opened[i], true});
}

void Renderer::CollectBelow(const Object& object, const Surroundings& around) {
  for (auto& component : object.GetComponents())
    if (auto* drawable = dynamic_cast<Drawable*>(component.get()); drawable && drawable->IsRunning()) {
      if (auto* mask = dynamic_cast<SpriteMask*>(drawable)) _masks.push_back(mask);
      _steps.push_back({around.KeyFor(drawable->GetSorting(), _lastPlace), around.canvas, drawable});
    }
  for (auto& child : object.GetChildren()) Collect(*child, around);
}

/// Puts what was collected since `first` in order and gives it the group's key. Canvases in it go their own way.
void Renderer::SortGroup(std::size_t first, const Key& key, const Canvas* canvas) {
  std::span<Step> steps = std::span(_steps).subspan(first);
  std::ranges::stable_sort(steps, {}, &Step::key);
  for (Step& step : steps)
    if (step.canvas == canvas) step.key = key;
}

std::optional<Affine> Renderer::GetToPixels(const Run& run, const Camera* camera) {
  if (!run.canvas || run.canvas->GetMode() == CanvasMode::World)
    return camera ? std::optional(camera->GetWorldToPixels()) : std::nullopt;
  return run.canvas->GetCamera() == camera ? run.canvas->GetToPixels() : std::nullopt;
}

// ---- drawing

namespace {

/// Neighbours that are masked or faded alike are drawn as one picture.
class Grouping {
 public:
  Grouping(Painter& painter, std::span<SpriteMask* const> masks) : _painter(painter), _masks(masks) {}

  void Use(const Drawable& drawable) {
    const Material* material = drawable.GetMaterial().get();
    Look look{material && material->GetTint() < 1 ? material : nullptr, drawable.GetMaskRule()};
    if (look.rule != MaskRule::None) look.layer = drawable.GetSorting().layer;
    if (look == _look) return;
    End();
    _look = look;
    if (look != Look{}) _painter.PushGroup(look.material ? std::max(look.material->GetTint(), 0.f) : 1);
  }
  void End() {
    if (_look == Look{}) return;
    if (_look.rule != MaskRule::None) {
      _painter.MaskGroup(_look.rule == MaskRule::Inside);
      for (SpriteMask* mask : _masks)
        if (mask->GetSorting().layer == _look.layer) mask->DrawShape(_painter);
    }
    _painter.PopGroup();
    _look = {};
  }

 private:
  struct Look {
    const Material* material = nullptr;
    MaskRule rule = MaskRule::None;
    SortingLayer layer = {};
    bool operator==(const Look&) const = default;
  };
  Painter& _painter;
  std::span<SpriteMask* const> _masks;
  Look _look;
};

}  // namespace

void Renderer::Draw(Painter& painter) {
  Refresh();
  Color background{0, 0, 0, 1};
  for (const Camera* camera : _screen.GetCameras() | std::views::reverse) {
    if (!camera->GetTarget()) {
      background = camera->GetBackground();
      continue;
    }
    painter.Begin(*camera->GetTarget(), camera->GetBackground());
    Draw(painter, camera);
    painter.End();
  }
  painter.Show(background, [&] {
    for (const Camera* camera : _screen.GetCameras())
      if (!camera->GetTarget()) Draw(painter, camera);
    Draw(painter, nullptr);
  });
}

void Renderer::Draw(Painter& painter, const Camera* camera) {
  if (camera) {
    painter.SetView({});
    painter.PushClip({}, camera->GetPixels());
  }
  for (const Run& run : _runs)
    if (auto toPixels = GetToPixels(run, camera)) {
      painter.SetView(*toPixels);
      Draw(painter, run, camera);
    }
  if (camera) painter.PopClip();
}

void Renderer::Draw(Painter& painter, const Run& run, const Camera* camera) {
  Grouping grouping(painter, _masks);
  std::optional<Rect> view;
  if (!run.canvas) view = camera->GetView();
  int hidden = 0;  // how many wrappers deep we are in one that shows nothing
  for (std::size_t i = run.first; i < run.end; ++i) {
    const Step& step = _steps[i];
    if (camera && step.key.sorting.layer > camera->GetHighestLayer()) break;
    if (step.wrapper) {
      grouping.End();
      if (hidden > 0)
        hidden += step.closes ? -1 : 1;
      else if (step.closes)
        step.wrapper->Close(painter);
      else if (!step.wrapper->Open(painter))
        hidden = 1;
    } else if (hidden == 0 && (!view || view->Overlaps(step.drawable->GetWorldBounds()))) {
      grouping.Use(*step.drawable);
      try {
        step.drawable->Draw(painter);
      } catch (...) {
        ReportError(std::current_exception(), "drawing " + step.drawable->GetObject().GetPath());
      }
    }
  }
  grouping.End();
}

// ---- touches

static bool TakesTouch(const Object& object, Vec2 worldPoint) {
  return !object.Bubble<ITouchFilter>([&](ITouchFilter& filter) {
    return dynamic_cast<Component&>(filter).IsRunning() && !filter.TakesTouch(worldPoint);
  });
}

Renderer::Hit Renderer::FindAt(Vec2 pixel) {
  if (!Rect{{}, _screen.GetSize()}.Contains(pixel)) return {};
  Refresh();
  std::vector<const Camera*> eyes(_screen.GetCameras().begin(), _screen.GetCameras().end());
  std::erase_if(eyes, [](const Camera* camera) { return camera->GetTarget() != nullptr; });
  eyes.push_back(nullptr);

  Hit nearMiss;
  for (const Camera* camera : eyes | std::views::reverse) {
    if (camera && !camera->GetPixels().Contains(pixel)) continue;
    for (const Run& run : _runs | std::views::reverse) {
      auto toPixels = GetToPixels(run, camera);
      if (!toPixels) continue;
      Vec2 point = toPixels->Inverse().value()(pixel);
      float tolerance = _screen.GetFingertip() / toPixels->x.x;
      for (std::size_t i = run.end; i-- > run.first;) {
        Drawable* drawable = _steps[i].drawable;
        if (camera && _steps[i].key.sorting.layer > camera->GetHighestLayer()) continue;
        if (!drawable || !drawable->Hits(point, tolerance) || !TakesTouch(drawable->GetObject(), point)) continue;
        Hit hit{&drawable->GetObject(), point};
        // A near miss counts unless the finger is right on somebody else's paint.
        bool isPaint = dynamic_cast<PaintCollider*>(drawable) != nullptr;
        if (!isPaint) return nearMiss.object ? nearMiss : hit;
        if (drawable->Hits(point, 0)) return hit;
        if (!nearMiss.object) nearMiss = hit;
      }
    }
  }
  return nearMiss;
}

}  // namespace engine
