#include "game/journey/spells/ability_service.hpp"

#include "engine/log/logger.hpp"
#include "engine/records/random.hpp"
#include "engine/render/camera.hpp"
#include "engine/scene/component_type.hpp"
#include "engine/scene/scene.hpp"
#include "engine/ui/pan_and_zoom.hpp"
#include "game/journey/api/avatar.hpp"

namespace game::journey {

COMPONENT(AbilityService);

void AbilityService::Inject(data::ISheetDataProvider<JourneyAbilityConfigData>& configs,
                            player_data::IUserDataProvider<JourneyModeProgress>& progress,
                            player_data::IUserDataProvider<Charges>& charges, player_data::ISaveTriggerProvider& save,
                            const core::BuildSettings& settings, Optional<analytics::IEventsTracker> tracker) {
  _configs = &configs, _progress = &progress, _charges = &charges, _save = &save, _settings = &settings;
  _tracker = tracker;
}

const JourneyAbilityConfigData* AbilityService::FindConfig(AbilityType ability) const {
  for (auto& [key, config] : _configs->GetSheetData())
    if (config.ID == ability && config.IsComplete()) return &config;
  if (_reported.insert(ability).second)
    Log(LogLevel::Warning, fmt::format("No table has the numbers of the spell {}", EnumName(ability)));
  return nullptr;
}

// ---- before

void AbilityService::OnEquipAbility(AbilityType ability) {
  if (_isActive.Get()) return;
  _progress->GetData().AbilitiesModel.CurrentAbility.Set(ability);
  _save->RequestSave();
}

bool AbilityService::CanUseAbility(AbilityType ability) const {
  return !_isActive.Get() && FindSpell(ability) && FindConfig(ability) && HasWork() &&
         (IsFree() || GetCharges(ability) > 0);
}

// ---- at work

Task<> AbilityService::UseAbilityAsync(AbilityType ability) {
  if (!CanUseAbility(ability)) co_return;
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
  if (co_await ShowFigure(ability)) co_await PlayRounds(*FindSpell(ability), *FindConfig(ability));
}

/// Without a figure, spells come from below.
Task<bool> AbilityService::ShowFigure(AbilityType ability) {
  auto* figure = GetScene().GetRoot().Find<IAvatarFacade>();
  if (!figure || !figure->GetView()) {
    _stage->start = _map->GetCamera().GetObject().Need<Camera>().ViewToWorld({0.5f, 0.25f});
    co_return true;
  }
  if (!co_await figure->UseAbility(ability)) co_return false;
  _stage->start = figure->GetHand();
  _stage->side = figure->GetHand().x < figure->GetPosition().x ? -1.f : 1.f;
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
    auto things = _things->Choose(std::max(count, 1), _map->GetCamera().GetTransform().GetPosition());
    if (spell.ability == AbilityType::Staff) LookAtFirstTarget(things, 0.9f * config.GetSeconds(1));
    if (things.empty())
      co_await _stage->Play(0.3f);  // more may come
    else
      co_await spell.play(*_stage, {config, std::move(things), reach, [this] { return _secondsLeft > 0; }});
  } while (_secondsLeft > 0);
}

void AbilityService::OnUpdate() { _secondsLeft = std::max(_secondsLeft - _stage->GetStep(), 0.f); }

void AbilityService::TakeCharge(AbilityType ability) {
  if (!IsFree()) _charges->GetData().TryChangeAmount(ability, -1);
  ++_progress->GetData().AbilitiesModel.AbilitiesUseCount[ability];
  _save->RequestSave();
  _used.Emit(ability);
  if (_tracker) _tracker->ReportAbilityUsed(ability);
}

/// The very first staff takes the player along.
void AbilityService::LookAtFirstTarget(const std::vector<Ref<LostThing>>& things, float seconds) {
  auto& used = _progress->GetData().AbilitiesModel.AbilitiesUseCount;
  if (things.empty() || used.contains(AbilityType::Staff)) return;
  const Vec2 target = things.front()->GetTapBox().Center();
  auto& camera = _map->GetCamera();
  if (!_map->IsInView(target)) camera.LookAt(target, camera.GetObject().Need<Camera>().GetSize(), seconds);
}

}  // namespace game::journey
