/*
 * Sizes and places rectangles in passes over a shared list of components. Enabling puts a
 * component on the list; a pass drops those that have stopped, sorts the rest by depth and goes
 * through them along x, then along y. A group turns the wishes of its children into slots and
 * moves the children only if the slots differ from those it kept. Content sizes travel the other
 * way, since a group may have to ask its children for theirs.
 */
#include "engine/ui/layout.hpp"

#include "engine/scene/component_type.hpp"
#include "engine/scene/reference_fields.hpp"

namespace engine {

COMPONENT(LayoutElement);
COMPONENT(SizeFitter);
COMPONENT(HorizontalGroup);
COMPONENT(VerticalGroup);
COMPONENT(GridGroup);

static std::vector<Ref<LayoutComponent>> listed;

/// Those that run. The others leave the list only now, all at once.
std::vector<LayoutComponent*> GetLayoutComponents() {
  std::vector<LayoutComponent*> running;
  std::erase_if(listed, [&](const Ref<LayoutComponent>& ref) {
    LayoutComponent* component = ref.Get();
    if (!component) return true;
    // The flag goes down together with the removal, so that OnEnabled can list the component
    // again.
    component->_isListed = component->IsRunning();
    if (component->_isListed) running.push_back(component);
    return !component->_isListed;
  });
  return running;
}

namespace {

int GetDepth(const Object& object) {
  int depth = 0;
  for (auto* o = object.GetParent(); o; o = o->GetParent()) ++depth;
  return depth;
}

/// From the outside in, since what lies outside decides how much room there is inside.
void LayOut(std::vector<LayoutComponent*> components) {
  std::vector<std::pair<int, LayoutComponent*>> ordered;
  for (auto* component : components) ordered.emplace_back(GetDepth(component->GetObject()), component);
  // Only depths are compared, so components on the same object keep the order in which they were
  // listed.
  std::ranges::stable_sort(ordered, {}, &std::pair<int, LayoutComponent*>::first);
  for (Axis axis : {Axis::X, Axis::Y})
    for (auto& [depth, component] : ordered) try {
        component->LayOutAlong(axis);
      } catch (...) {
        ReportError(std::current_exception(), "layout of " + component->GetObject().GetPath());
      }
}

float Get(Vec2 v, Axis axis) { return axis == Axis::X ? v.x : v.y; }

float GetSize(const Object& object, Axis axis) { return Get(object.transform.GetSize(), axis); }

void SetSize(Object& object, Axis axis, float size) {
  if (GetSize(object, axis) == size) return;
  axis == Axis::X ? object.transform.SetWidth(size) : object.transform.SetHeight(size);
}

float GetContentSize(const Object& object, Axis axis) {
  float size = 0;
  for (auto& component : object.GetComponents())
    if (auto* content = dynamic_cast<IContent*>(component.get())) size = std::max(size, content->GetContentSize(axis));
  return size;
}

struct Wish {
  float min = 0;
  /// None: it takes what it gets.
  std::optional<float> preferred;
};

// An enabled LayoutElement with a preferred size of 0 or more overrules the fitter, and the
// minimum then raises either: preferred 30 with a minimum of 50 becomes 50.
Wish GetWish(const Object& object, Axis axis) {
  Wish wish;
  auto* fitter = object.Get<SizeFitter>();
  if (fitter && fitter->IsEnabled() && (axis == Axis::X ? fitter->width : fitter->height))
    wish.preferred = GetContentSize(object, axis);
  if (auto* element = object.Get<LayoutElement>(); element && element->IsEnabled()) {
    float preferred = axis == Axis::X ? element->preferredWidth : element->preferredHeight;
    wish.min = std::max(0.f, axis == Axis::X ? element->minWidth : element->minHeight);
    if (preferred >= 0) wish.preferred = preferred;
  }
  if (wish.preferred) wish.preferred = std::max(wish.min, *wish.preferred);
  return wish;
}

float Sum(const std::vector<float>& sizes, float spacing) {
  float sum = spacing * float(std::max<std::ptrdiff_t>(0, std::ssize(sizes) - 1));
  for (float size : sizes) sum += size;
  return sum;
}

}  // namespace

void LayOut() { LayOut(GetLayoutComponents()); }

void LayOut(Object& root) {
  std::vector<LayoutComponent*> below;
  for (auto* component : GetLayoutComponents())
    if (&component->GetObject() == &root || component->GetObject().IsBelow(root)) {
      component->Forget();
      below.push_back(component);
    }
  LayOut(std::move(below));
}

void LayoutComponent::OnEnabled() {
  // The flag stays up until a pass drops the component, so switching it off and on in between
  // doesn't list it twice.
  if (!std::exchange(_isListed, true)) listed.emplace_back(*this);
}

void SizeFitter::LayOutAlong(Axis axis) {
  if (axis == Axis::X ? !width : !height) return;
  if (auto size = GetWish(GetObject(), axis).preferred) SetSize(GetObject(), axis, *size);
}

// ---- groups

void LayoutGroup::OnEnabled() {
  // Children may have moved while the group was off; compared with the old slots, nothing would
  // seem changed and they would stay there.
  Forget();
  LayoutComponent::OnEnabled();
}

// An empty list never equals a new one, which ends in the group's own slot even without children.
void LayoutGroup::Forget() { _placed = {}; }

void LayoutGroup::LayOutAlong(Axis axis) {
  // The group's own rectangle belongs to what is compared: children may be anchored anywhere in it.
  Rect rect = GetTransform().GetRect();
  float start = Get(rect.min, axis), size = Get(rect.Size(), axis);
  auto slots = Arrange(axis, size - GetPadding(axis));
  slots.push_back({GetObject(), start, size});
  auto& placed = _placed[std::size_t(axis)];
  if (slots == placed) return;
  // Only real changes move anything, so that a child can be animated away from its place.
  placed = std::move(slots);
  // The last slot is the group itself, added for the comparison, and is not placed.
  for (std::size_t i = 0; i + 1 < placed.size(); ++i) Place(axis, placed[i]);
}

// Slots count down from the top, local y counts up. With the upper edge at 50, a padding of 10,
// start 0, size 20 and pivot 0.5, y becomes 50 - 10 - 0 - 10 = 30.
void LayoutGroup::Place(Axis axis, const Slot& slot) const {
  Transform& child = slot.child->transform;
  child.MakeRect();
  SetSize(*slot.child, axis, slot.size);
  Rect rect = GetTransform().GetRect();
  Vec3 position = child.GetLocalPosition();
  if (axis == Axis::X)
    position.x = rect.min.x + padding.left + slot.start + slot.size * child.GetPivot().x;
  else
    position.y = rect.max.y - padding.top - slot.start - slot.size * (1 - child.GetPivot().y);
  child.SetLocalPosition(position);
}

std::vector<Object*> LayoutGroup::GetElements() const {
  std::vector<Object*> elements;
  for (auto& child : GetObject().GetChildren()) {
    auto* element = child->Get<LayoutElement>();
    if (child->IsActive() && !(element && element->ignored)) elements.push_back(child.get());
  }
  return elements;
}

float LayoutGroup::GetPadding(Axis axis) const {
  return axis == Axis::X ? padding.left + padding.right : padding.bottom + padding.top;
}

// Relies on Alignment being listed row by row in threes: Right is 5, so 5 % 3 = 2 gives 1 along x,
// and 5 / 3 = 1 gives 0.5 along y.
float LayoutGroup::GetShare(Axis axis) const {
  return float(axis == Axis::X ? int(alignment) % 3 : int(alignment) / 3) / 2;
}

float LineGroup::GetContentSize(Axis axis) const {
  std::vector<float> sizes;
  for (auto* child : GetElements()) {
    Wish wish = GetWish(*child, axis);
    // What a group stretches can't say how large the group is; what is inside it can.
    float own = Fills(axis) ? engine::GetContentSize(*child, axis) : GetSize(*child, axis);
    sizes.push_back(wish.preferred.value_or(std::max(wish.min, own)));
  }
  if (axis == _main) return GetPadding(axis) + Sum(sizes, spacing);
  return GetPadding(axis) + (sizes.empty() ? 0 : std::ranges::max(sizes));
}

std::vector<LayoutGroup::Slot> LineGroup::Arrange(Axis axis, float room) const {
  auto children = GetElements();
  std::vector<float> sizes;
  std::vector<std::pair<std::size_t, float>> stretched;  // with their least sizes
  for (std::size_t i = 0; i < children.size(); ++i) {
    Wish wish = GetWish(*children[i], axis);
    bool isStretched = !wish.preferred && Fills(axis);
    if (isStretched) stretched.emplace_back(i, wish.min);
    sizes.push_back(isStretched ? 0 : wish.preferred.value_or(std::max(wish.min, GetSize(*children[i], axis))));
  }
  bool isMain = axis == _main;
  // Stretched children count as 0 so far, so this is what the others and the gaps leave. With a
  // room of 300, a spacing of 10, one child of 80 and two stretched ones, 300 - 100 = 200 remain,
  // 100 for each.
  float rest = room - Sum(sizes, spacing);
  for (auto& [i, min] : stretched) sizes[i] = std::max(min, isMain ? rest / float(stretched.size()) : room);

  std::vector<Slot> slots;
  // Negative if the children need more than the room; centered ones then stick out at both ends
  // alike.
  float start = isMain ? (room - Sum(sizes, spacing)) * GetShare(axis) : 0;
  for (std::size_t i = 0; i < children.size(); ++i) {
    if (!isMain) start = (room - sizes[i]) * GetShare(axis);
    slots.push_back({children[i], start, sizes[i]});
    start += sizes[i] + spacing;
  }
  return slots;
}

// A row of n cells has n - 1 gaps, so one more spacing is added to the room: 320 with cells of 100
// and a spacing of 10 gives 330 / 110 = 3. The small extra keeps rounding from losing a column
// that just fits. The result is at least 1, since callers divide by it.
int GridGroup::CountColumns(int children) const {
  if (columns > 0) return columns;
  float room = GetSize(GetObject(), Axis::X) - GetPadding(Axis::X) + spacing.x;
  return std::clamp(int((room + 0.01f) / std::max(1.f, cellSize.x + spacing.x)), 1, std::max(1, children));
}

float GridGroup::GetContentSize(Axis axis) const {
  int children = int(GetElements().size()), across = CountColumns(children);
  int cells = axis == Axis::X ? std::min(children, across) : (children + across - 1) / across;
  return GetPadding(axis) + float(cells) * Get(cellSize, axis) + float(std::max(0, cells - 1)) * Get(spacing, axis);
}

std::vector<LayoutGroup::Slot> GridGroup::Arrange(Axis axis, float room) const {
  auto children = GetElements();
  int count = int(children.size()), across = CountColumns(count), inLastRow = count % across;
  // The content size includes the padding, the room does not.
  float free = room + GetPadding(axis) - GetContentSize(axis);
  float size = Get(cellSize, axis), step = size + Get(spacing, axis);
  std::vector<Slot> slots;
  for (int i = 0; i < count; ++i) {
    // True at the start of an incomplete last row, whose empty cells join the free room: with 7
    // children in 3 columns at i = 6, where two steps are added. After a full last row it would be
    // i == count, which never comes.
    if (axis == Axis::X && count > across && i == count - inLastRow) free += step * float(across - inLastRow);
    slots.push_back({children[std::size_t(i)],
                     free * GetShare(axis) + step * float(axis == Axis::X ? i % across : i / across), size});
  }
  return slots;
}

}  // namespace engine
