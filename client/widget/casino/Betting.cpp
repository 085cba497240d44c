#include "client/widget/casino/Betting.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/game_header.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace tables {

Betting::Betting(const TableSpec& spec, const Opening& opening, On on, Scope& scope)
    : spec(spec), on(on), bets(areasOf(spec), opening.limits, opening.minbet), earlier(opening.rebet) {
    const auto offered = trayChips(opening.stakes);
    const auto chosen = std::ranges::find(offered, opening.stake, &ChipShown::value);
    if (chosen != offered.end())
        changeChip(*chosen);
    else if (!spec.bar.oddChip.empty() && opening.stake > 0)
        changeChip({spec.bar.oddChip, opening.stake});
    else if (!offered.empty())  // without a chip, touches would place bets of nothing
        changeChip(offered.front());

    on.areas.tapped.connect(scope, [this](BetArea& area) { placeChip(area); });
    on.areas.held.connect(scope, [this](BetArea& area) { takeChips(area); });
    on.tray.picked.connect(scope, [this](const ChipShown& chip) { changeChip(chip); });
    on.bar.chipTapped.connect(scope, [&tray = on.tray] {
        click();
        tray.open() ? tray.closeChipTray() : tray.openChipTray();
    });
    on.bar.tapped.connect(scope, [this](Do act) {
        if (act == Do::rebet) rebetChip();
        if (act != Do::clear) return;
        clearBet();
        click();
    });
}

void Betting::reset(Money balance) {
    bets.open(balance);
    clearBet();
}

void Betting::enable(bool open) {
    on.areas.touchable(open);
    for (const Do act : {Do::clear, Do::rebet, Do::next, Do::automatic}) on.bar.enable(act, open);
    on.bar.enableChip(open);
    if (!open) on.tray.closeChipTray();
}

void Betting::drawn(const Bets& staked) {
    earlier = staked;
    on.stakeBox.visible(false);
}

void Betting::placeChip(BetArea& area) {
    const Taken taken = bets.place(area.id, currentStakeValue);
    showBets();
    if (taken != Taken::yes) return;
    area.onClick(bets.on(area.id));
    soundChip();
    if (!spec.chipStyle.stakeOnEach) on.stakeBox.show(bets.on(area.id), area.stakeAt());
}

void Betting::takeChips(BetArea& area) {
    if (bets.on(area.id) == 0) return;
    bets.take(area.id);
    area.removeChips();
    on.stakeBox.visible(false);
    showBets();
}

void Betting::clearBet() {
    bets.clear();
    on.areas.resetTable();
    on.stakeBox.visible(false);
    showBets();
}

void Betting::rebetChip() {
    on.stakeBox.visible(false);
    if (!earlier) return;
    clearBet();
    if (!bets.repeat(*earlier)) return;
    for (BetArea* area : on.areas.all())
        if (bets.bets->contains(area->id)) area->onClick(bets.on(area->id));
    showBets();
    soundChip();
}

void Betting::changeChip(const ChipShown& chip) {
    currentStakeValue = chip.value;
    on.bar.changeChip(chip);
}

void Betting::showBets() {
    on.bar.total(bets.total());
    on.bar.staked(bets.bets.has_value());
    on.header.setCredit(bets.shown());
    changed();
}

void Betting::soundChip() const { playSound(spec.chipSounds[std::size_t(randomBelow(int(spec.chipSounds.size())))]); }

}  // namespace tables
