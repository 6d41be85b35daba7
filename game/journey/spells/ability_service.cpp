#include "game/journey/spells/ability_service.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"
#include "engine/scene/component_type.hpp"
#include "game/analytics/api/journey_events.hpp"
#include "game/journey/map/camera_move.hpp"

namespace game::journey {

COMPONENT(AbilityService);

constexpr float kCameraSeconds = 0.7f;
/// From one region to another, and until that is there.
constexpr float kTravelSeconds = 1.2f, kPatienceSeconds = 5;

void AbilityService::Inject(data::ISheetDataProvider<JourneyAbilityConfigData>& configs,
                            player_data::IUserDataProvider<JourneyModeProgress>& progress,
                            player_data::IUserDataProvider<Charges>& charges, player_data::ISaveTriggerProvider& save,
                            const core::BuildSettings& settings, MessageBroker& broker, Optional<IAvatarFacade> figure,
                            analytics::IJourneyEventsTracker& tracker, ui::IQuietMoment& quiet,
                            const TouchLock& touches) {
  _configs = &configs, _progress = &progress, _charges = &charges, _save = &save, _settings = &settings;
  _broker = &broker;
  _figure = figure;
  _tracker = &tracker, _quiet = &quiet, _touches = &touches;
}

const JourneyAbilityConfigData* AbilityService::FindConfig(AbilityType ability) const {
  for (auto& [key, config] : _configs->GetSheetData())
    if (config.ID == ability && config.IsComplete()) return &config;
  if (_reported.insert(ability).second)
    Log(LogLevel::Warning, fmt::format("No table has the numbers of the spell {}", EnumName(ability)));
  return nullptr;
}

// ---- before

bool AbilityService::CanUseAbility(AbilityType ability) const {
  return !_isActive.Get() && FindSpell(ability) && FindConfig(ability) && HasWork() &&
         (IsFree() || GetCharges(ability) > 0);
}

// ---- at work

Task<> AbilityService::UseAbilityAsync(AbilityType ability) {
  if (!CanUseAbility(ability)) co_return;
  const auto undisturbed = _quiet->KeepAway();
  struct Guard {
    ~Guard() {
      service._stage->companion.reset();
      service._secondsLeft = 0;
      service._active = AbilityType::None;
      service._isActive.Set(false);
    }
    AbilityService& service;
  } guard{*this};
  _active = ability;
  _isActive.Set(true);
  _usualSize = GetCamera().GetSize();
  if (!_things->HasAnyToChoose()) co_await Travel();
  if (co_await ShowFigure(ability)) co_await PlayRounds(*FindSpell(ability), *FindConfig(ability));
}

/// To the nearest region that has something.
Task<> AbilityService::Travel() {
  const auto place = _things->FindFarAway(GetCamera().GetTransform().GetPosition(), *_map);
  if (!place) co_return;
  co_await ShowPlace(_map->GetCamera(), *place, _usualSize, kTravelSeconds);
  co_await FirstOf(Until([this] { return _things->HasAnyToChoose(); }), Delay(kPatienceSeconds));
}

/// Without a figure, spells come from below.
Task<bool> AbilityService::ShowFigure(AbilityType ability) {
  if (!_figure || !_figure->GetView()) {
    _stage->start = GetCamera().ViewToWorld({0.5f, 0.25f});
    co_return true;
  }
  if (!co_await _figure->UseAbility(ability)) co_return false;
  _stage->start = _figure->GetHand();
  _stage->side = _figure->GetHand().x < _figure->GetPosition().x ? -1.f : 1.f;
  co_return true;
}

Task<> AbilityService::PlayRounds(const Spell& spell, const JourneyAbilityConfigData& config) {
  bool isPaid = false;
  const auto reach = [&](LostThing& thing) {
    if (!std::exchange(isPaid, true)) TakeCharge(spell.ability);
    if (spell.marks) thing.Mark();
    if (spell.collects) thing.Collect();
  };
  _stage->Sound(spell.sound);
  _secondsLeft = float(config.BuffDuration);
  do {
    const int count = Random::Shared().Between(config.ItemsCount.front(), config.ItemsCount.back());
    auto things = _things->Choose(std::max(count, 1), GetCamera().GetTransform().GetPosition());
    if (things.empty()) {
      co_await _stage->Play(0.3f);  // more may come
      continue;
    }
    Frame(spell, things);
    co_await spell.play(*_stage, {config, std::move(things), reach, [this] { return _secondsLeft > 0; }});
  } while (_secondsLeft > 0);
}

void AbilityService::Frame(const Spell& spell, const std::vector<Ref<LostThing>>& things) {
  if (_touches->IsLocked()) return;
  // Sizes of the camera at which spells look good, and the part of the screen that the HUD leaves.
  constexpr float kNear = 9, kUsual = 13, kFar = 17, kMargin = 2;
  constexpr Rect kFree{{0.06f, 0.18f}, {0.86f, 0.93f}};
  Rect box = Rect::Around(_stage->start, {}).Grown(kMargin);
  float size = std::clamp(_usualSize, kNear, kUsual);
  if (spell.leads) {
    const auto getSize = [&](const Rect& shown) {
      return std::max(shown.Height() / kFree.Height(), shown.Width() / kFree.Width() / GetCamera().GetAspect()) / 2;
    };
    bool isInView = _map->IsInView(_stage->start);
    for (auto& thing : things) {
      const Rect place = thing->GetTapBox().Grown(kMargin);
      isInView &= _map->IsInView(place.Center());
      if (getSize(box.With(place)) <= kFar)
        box = box.With(place);
      else if (&thing == &things.front() && !IsKnownStaff(spell.ability))
        box = place;
    }
    if (isInView) return;
    size = std::max(size, getSize(box));
  }
  const Vec2 aside = (kFree.Center() - Vec2{0.5f, 0.5f}) * Vec2{2 * size * GetCamera().GetAspect(), 2 * size};
  _cameraFlight = ShowPlace(_map->GetCamera(), box.Center() - aside, size, kCameraSeconds);
}

/// Only the very first staff takes the player far away.
bool AbilityService::IsKnownStaff(AbilityType ability) const {
  return ability == AbilityType::Staff && _progress->GetData().AbilitiesModel.AbilitiesUseCount.contains(ability);
}

void AbilityService::OnUpdate() { _secondsLeft = std::max(_secondsLeft - _stage->GetStep(), 0.f); }

void AbilityService::TakeCharge(AbilityType ability) {
  if (!IsFree()) _charges->GetData().TryChangeAmount(ability, -1);
  auto& saved = _progress->GetData().AbilitiesModel;
  saved.CurrentAbility.Set(ability);
  ++saved.AbilitiesUseCount[ability];
  _save->RequestSave();
  _used.Emit(ability);
  _broker->Publish(JourneyAbilityUsedMessage());
  _tracker->ReportAbilityUsed(ability);
}

}  // namespace game::journey
