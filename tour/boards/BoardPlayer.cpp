/*
 * Acts on a board through touches on the stage and reads back what the screen shows, so that
 * callers can compare the two. The methods reach the screen through game(), which needs an open
 * game; enter() therefore comes first, and awaitBetting() before chips are laid.
 */
#include "tour/boards/BoardPlayer.h"

#include "client/assets.h"
#include "client/global.h"
#include "engine/ui/Control.h"
#include "tour/boards/BoardPlay.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <algorithm>
#include <utility>

void BoardPlayer::enter() {
    must(enterByTile(world, spec.id), "its tile is out of reach");
    must(world.runUntil([&] { return world.find<boards::Board>() != nullptr; }, 60), "the game doesn't open");
}

void BoardPlayer::awaitBetting() {
    // The history row must be filled too, since the judges of a round take its first entry.
    const auto open = [&] { return betting() && !game().historyRow->children().empty(); };
    must(world.runUntil(open, 60), "betting doesn't open");
    world.run(0.1);
}

// Tells only whether the button exists, is visible and takes touches. Whether a touch would really
// get to it is for reaches() to ask the stage.
bool BoardPlayer::can(boards::ButtonAct act) const {
    const Node* button = game().bar->button(act);
    return button && button->visible() && button->touchable();
}

bool BoardPlayer::reaches(boards::ButtonAct act) const {
    Node* button = game().bar->button(act);
    return button && world.stage.reachable(*button);
}

void BoardPlayer::press(boards::ButtonAct act) {
    using enum boards::ButtonAct;
    // Gives a button that is enabled but not yet reachable half a second. The result is ignored
    // because the tap below fails by itself.
    if (can(act)) world.runUntil([&] { return reaches(act); }, 0.5);
    const std::map<boards::ButtonAct, std::string> names{
        {automatic, "auto"},  {rebet, "rebet"},          {clear, "clear"}, {start, spec.clock ? "confirm" : "start"},
        {newGame, "newgame"}, {lastResult, "lastresult"}};
    // The chip button bears a value instead of a name. Any other action that can be pressed needs
    // an entry in `names`, or at() fails.
    if (act != chip && can(act))
        must(textsIn(*game().bar->button(act)).front() == langTranslate(names.at(act)),
             "a button bears another name than its action has");
    must(can(act) && world.stage.tap(*game().bar->button(act)),
         "button " + std::to_string(int(act)) + " is out of reach");
    world.run(0.05);
}

// While the finger holds a box, chips fall onto it one by one. Each chip must change total and balance at once, by the
// value on the chip button. Only this box may be lit.
void BoardPlayer::hold(std::string_view id, int chips) {
    const auto lying = [this] {
        Money sum = 0;
        for (const boards::Box& one : spec.boxes) sum += amountIn(game().board->find(one.id)->stake->text());
        return sum;
    };
    // `left` is the money in the header plus the chips on the board, which must stay constant:
    // from 980 and 20, a chip of 10 leads to 970 and 30.
    const Money before = lying(), left = shown() + before;
    const bool open = betting();
    const Rect box = game().board->find(id)->bounds(world.stage.root());
    world.stage.press({box.x + box.width / 2, box.y + box.height / 2});
    world.heard.clear();
    world.run(1. / ticksPerSecond);  // the client handles the touch in this tick
    for (const boards::BetBox* one : game().board->boxes())
        must(!open || one->lit() == (one->box.id == id), "another box is lit than " + std::string(id));
    // Counts the polls in which the sum on the board has changed, so several chips that fell
    // between two polls would count as one.
    const auto fallen = [&, last = before, count = 0]() mutable {
        must(game().bar->totalText->text() == world.written(lying()) && shown() == left - lying(),
             "total or balance don't follow the chips that fall");
        count += std::exchange(last, lying()) != lying();
        return count == chips;
    };
    // Allows two ticks per chip and 0.3 seconds more. Running out of time is no failure here, and
    // the checks below accept that no chip has fallen.
    world.runUntil(fallen, 0.3 + 2. * chips / ticksPerSecond);
    must(lying() == before || world.hears(boards::named(spec.sounds.hold, id)),
         "chips on " + std::string(id) + " sound like those on another box");
    must(chips > 1 || lying() == before ||
             world.sees(world.written(lying() - before), in(*game().bar->button(boards::ButtonAct::chip))),
         "a chip isn't worth what its button says");
    world.stage.release();
    world.run(0.05);
}

std::map<boards::ButtonAct, bool> BoardPlayer::buttonsShown() const {
    std::map<boards::ButtonAct, bool> shown;
    // Hidden buttons are left out of the map; for the others, true means that the button isn't
    // greyed.
    for (const boards::BoardButton& one : spec.bar.buttons)
        if (const Node& button = *game().bar->button(one.act); button.visible())
            shown[one.act] = button.tone().saturation == 0;
    return shown;
}

bool BoardPlayer::looksSwitched(boards::ButtonAct act, bool switchedOn) const {
    // The action must be among the spec's buttons, as the result of find is used unchecked.
    const auto& button = *std::ranges::find(spec.bar.buttons, act, &boards::BoardButton::act);
    if (button.litStyle.empty()) return true;
    const auto& names = dynamic_cast<const Control&>(*game().bar->button(act)).styleNames();
    return (names.back() == button.litStyle) == switchedOn;
}

bool BoardPlayer::betting() const { return game().board->touchable() && game().board->toStage({}) == Point{}; }
Money BoardPlayer::shown() const { return balanceInHeader(world); }
Money BoardPlayer::balance() const { return world.balance(spec.id); }

// The link is looked up again whenever it is empty, so callers get a live game or a failure, never
// null.
boards::BoardGame& BoardPlayer::game() const {
    if (!screen.get()) screen = NodeLink(world.find<boards::BoardGame>());
    must(screen.get() != nullptr, "the game is gone");
    return static_cast<boards::BoardGame&>(*screen.get());
}

bool BoardPlayer::seesPicture(const Node& in, std::string_view key) const {
    // Unlike shown(), this also skips a branch whose top is fully transparent.
    if (!in.visible() || in.alpha() == 0) return false;
    if (const auto* image = dynamic_cast<const Image*>(&in);
        image && image->texture() == assets.gameAssetsManager.texture(key))
        return true;
    return std::ranges::any_of(in.children(), [&](const auto& child) { return seesPicture(*child, key); });
}
