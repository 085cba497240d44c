/*
 * Connects the player's touches with the `BetBook` and brings the screen in line with it. A tap or
 * a button changes the book first; then the areas are redrawn where needed, and `showBets` updates
 * the bar and the header and sends `changed`. What the server reports takes the same path through
 * `showConfirmed`. The owner must call `enable` after a change, since the buttons are made grey or
 * usable only there.
 */
#include "client/widget/casino/Betting.h"

#include "client/widget/casino/sounds.h"
#include "client/widget/game_header.h"
#include "client/widget/put.h"
#include "engine/motion/Random.h"

#include <algorithm>

namespace tables {

// `spec` and the members of `views` are kept as references, so what they refer to must outlive
// this object.
Betting::Betting(const TableSpec& spec, const Stakes& stakes, const Setup& setup, Views views, Scope& scope)
    : spec(spec), views(views), bets(areasOf(spec), setup.limits, setup.minbet), earlier(setup.rebet) {
    bets.leastRest = setup.leastRest;
    bets.sendsEmptyBets = !spec.clock || spec.clock->sendsEmptyBets;
    const auto offered = trayChips(stakes.values);
    // Starts with the chip of the usual stake. If the tray has none of that value, the bar's odd
    // chip shows it; failing that, the first chip is taken, so the tray must offer at least one.
    const auto chosen = std::ranges::find(offered, stakes.usual, &ChipShown::value);
    if (chosen != offered.end())
        changeChip(*chosen);
    else if (!spec.bar.oddChip.empty() && stakes.usual > 0)
        changeChip({spec.bar.oddChip, stakes.usual});
    else
        changeChip(offered.front());

    views.areas.tapped.connect(scope, [this](BetArea& area) { placeChip(area); });
    views.areas.held.connect(scope, [this](BetArea& area) { takeChips(area); });
    views.tray.picked.connect(scope, [this](const ChipShown& chip) { changeChip(chip); });
    views.bar.chipTapped.connect(scope, [&tray = views.tray] {
        clickSound();
        tray.isOpen() ? tray.closeChipTray() : tray.openChipTray();
    });
    views.bar.tapped.connect(scope, [this](ButtonAct act) {
        if (act == ButtonAct::rebet) rebetChip();
        if (act == ButtonAct::doubled) doubleBet();
        // REBET and DOUBLE make their own sounds. Other buttons aren't handled here.
        if (act != ButtonAct::clear) return;
        clearBet();
        clickSound();
    });
}

void Betting::reset() {
    // Must come before `clearBet`, which would otherwise draw the confirmed chips again.
    bets.reset();
    views.areas.resetTable();
    clearBet();
}

void Betting::enable(bool open) {
    views.areas.touchable(open);
    if (open) views.areas.darken(false);
    const bool staked = bets.unconfirmed() > 0;
    for (const ButtonAct act : {ButtonAct::clear, ButtonAct::doubled}) views.bar.enable(act, open && staked);
    // `rebetChip` dereferences `earlier` without a check and relies on this condition.
    views.bar.enable(ButtonAct::rebet, open && earlier && sumOf(*earlier) > 0);
    for (const ButtonAct act : {ButtonAct::next, ButtonAct::automatic}) views.bar.enable(act, open);
    views.bar.enableChip(open);
    if (!open) views.tray.closeChipTray();
}

void Betting::rest() { views.areas.darken(true); }

void Betting::rememberBets(const Bets& staked) {
    earlier = staked;
    views.stakeBox.visible(false);
}

void Betting::showConfirmed(const Bets& held) {
    bets.confirmed = held;
    views.header.hide(0);
    showChips();
}

void Betting::showAccepted(const Bets& held) {
    for (BetArea* area : views.areas.all()) area->confirmBet();
    // `held` already includes these chips. If they stayed, a chip of 50 would count as 100.
    bets.clear();
    showConfirmed(held);
}

void Betting::showOthers(const Bets& theirs) {
    bets.others = theirs;
    for (BetArea* area : views.areas.all()) area->showOthers(amountOn(theirs, area->id));
}

void Betting::placeChip(BetArea& area) {
    const Taken taken = bets.place(area.id, currentStakeValue, views.header.getCredit());
    // Needed after a refusal too: a full area can leave an entry of 0 in the book, which changes
    // what `showStaked` gets.
    showBets();
    if (taken == Taken::tooDear) tooDear();
    if (taken != Taken::yes) return;
    area.showPlacedChips(bets.on(area.id));
    playChipSound();
    if (spec.chipStyle.showsStake && !spec.chipStyle.stakeOnEach) views.stakeBox.show(bets.on(area.id), area.stakeAt());
}

void Betting::takeChips(BetArea& area) {
    if (bets.on(area.id) == 0) return;
    bets.takeBack(area.id);
    // With 100 confirmed and 20 placed, the area goes back to 100.
    area.keepOnly(bets.on(area.id));
    views.stakeBox.visible(false);
    showBets();
}

void Betting::clearBet() {
    bets.clear();
    showChips();
}

void Betting::rebetChip() {
    if (spec.bar.rebetClicks) clickSound();
    views.stakeBox.visible(false);
    // Comes before `getCredit`, so that the header has been told that no unconfirmed bets lie
    // here.
    clearBet();
    // A refused `repeat` leaves no bets, and `clearBet` has drawn that already.
    if (!bets.repeat(*earlier, views.header.getCredit())) return tooDear();
    showChips();
    playChipSound();
}

void Betting::doubleBet() {
    if (bets.doubleBets(views.header.getCredit())) playChipSound();
    showChips();
}

void Betting::showChips() {
    for (BetArea* area : views.areas.all()) {
        // Falls back to the confirmed chips first. Areas with an entry in `bets`, even one of 0,
        // then show confirmed and placed chips as one sum.
        area->keepOnly(amountOn(bets.confirmed, area->id));
        if (bets.bets && bets.bets->contains(area->id)) area->showPlacedChips(bets.on(area->id));
    }
    views.stakeBox.visible(false);
    showBets();
}

void Betting::changeChip(const ChipShown& chip) {
    currentStakeValue = chip.value;
    views.bar.changeChip(chip);
}

void Betting::showBets() {
    views.bar.total(bets.total());
    views.bar.showStaked(bets.bets.has_value());
    if (Node* rebet = views.bar.button(ButtonAct::rebet)) rebet->visible(bets.confirmed.empty());
    // Only the unconfirmed bets, because the confirmed ones are off the balance already.
    views.header.lay(bets.unconfirmed());
    changed();
}

void Betting::playChipSound() const {
    // Picks one entry by its index, so a table needs at least one chip sound.
    playSound(spec.chipSounds[std::size_t(randomBelow(int(spec.chipSounds.size())))]);
}

}  // namespace tables
