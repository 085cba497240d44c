/*
 * Turns the wishes of a test into touches on a video poker game, and reads the screen back as
 * short strings that are easy to compare. A press goes through await(), then waits for the button
 * to be within reach, and ends in tap(). bar() and row() search the scene at each call, so nothing
 * is kept that a change of screen could make stale. enter() has to come before whatever needs the
 * bar or the cards.
 */
#include "tour/poker/PokerPlayer.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/poker/BigSmallPanel.h"
#include "engine/ui/Button.h"
#include "records/Cards.h"
#include "tour/reading.h"
#include "tour/tables/TablePlayer.h"
#include "tour/tiles.h"

namespace {

// Searches the node and what lies below it, leaving out hidden branches. An image with a card's
// texture ends its branch with that name. Faces from several branches are joined, so two cards
// shown in one place give a string that equals no single card.
std::string faceIn(const Node& node) {
    if (!node.visible()) return "";
    if (const auto* image = dynamic_cast<const Image*>(&node))
        for (const std::string& name : allCards())
            if (image->texture() == assets.gameAssetsManager.texture(name)) return name;
    std::string face;
    for (const auto& child : node.children()) face += faceIn(*child);
    return face;
}

}  // namespace

// The game must be one that poker::find() knows, since its result is dereferenced at once.
PokerPlayer::PokerPlayer(World& world, std::string_view game) : world(world), spec(*poker::find(game)) {}

void PokerPlayer::enter() {
    must(enterByTile(world, spec.id), "its tile is out of reach");
    must(world.runUntil([&] { return world.find<poker::PokerBar>() != nullptr; }, 60), "the game doesn't open");
    world.run(0.5);
}

void PokerPlayer::deal(const std::string& cards) {
    // The cards are arranged before the press, because the press is what makes the game ask for
    // them.
    world.server.follow({.action = std::string(spec.steps.front().action), .outcome = cards});
    press(ButtonAct::deal);
}

void PokerPlayer::await(ButtonAct act) {
    const bool came = world.runUntil([&] { return offers(act); }, 60);
    // The message is put together even if the button has come, so buttons() checks the labels at
    // each await(). The button must be among the game's keys.
    must(came, std::string(std::ranges::find(spec.bar.keys, act, &poker::PokerButton::act)->label) +
                   " isn't offered, only " + buttons());
}

void PokerPlayer::press(ButtonAct act) {
    await(act);
    // An offered button may still be covered for a moment. The result can be ignored, as tap()
    // complains if the button stays out of reach.
    world.runUntil([&] { return reaches(act); }, 0.5);
    tap(bar().button(act));
}

void PokerPlayer::tap(Node& button) {
    must(world.stage.tap(button), "a button is out of reach among " + buttons());
    world.run(0.1);
}

void PokerPlayer::touchCard(std::size_t place) { world.tapOn({spec.cards[place].x, spec.cards[place].y}, 1, 0.1); }

bool PokerPlayer::offers(ButtonAct act) const { return bar().button(act).visible() && bar().button(act).touchable(); }

bool PokerPlayer::reaches(ButtonAct act) const { return world.stage.reachable(bar().button(act)); }

std::string PokerPlayer::buttons() const {
    // Sorted by x whatever the order of the keys, and a multimap keeps two buttons with the same
    // x. A usable A at 10 and an unusable B at 200 give "A (B)".
    std::multimap<double, std::string> byPlace;
    for (const poker::PokerButton& key : spec.bar.keys) {
        if (!bar().button(key.act).visible()) continue;
        const std::string label(key.label), words = textsIn(bar().button(key.act)).front();
        must(words == langTranslate(label), label + " reads \"" + words + "\"");
        byPlace.emplace(key.box.x, offers(key.act) ? label : "(" + label + ")");
    }
    std::string line;
    for (const auto& [x, label] : byPlace) line += (line.empty() ? "" : " ") + label;
    return line;
}

// Takes the first button among the header's children for the way out, so the header must exist and
// hold one.
bool PokerPlayer::mayLeave() const {
    const auto parts = world.find<game_header>()->children();
    return (*std::ranges::find_if(parts,
                                  [](const auto& part) {
                                      return dynamic_cast<PictureButton*>(part.get()) ||
                                             dynamic_cast<Button*>(part.get());
                                  }))
        ->touchable();
}

Money PokerPlayer::shown() const { return balanceInHeader(world); }
Money PokerPlayer::balance() const { return world.balance(spec.id); }

std::string PokerPlayer::faces() const {
    std::string line;
    for (const auto& place : row().children()) {
        const std::string face = faceIn(*place);
        // Any tone but the default counts as dark.
        line += (line.empty() ? "" : " ") + (face.empty() ? "-" : place->tone() == Tone{} ? face : "(" + face + ")");
    }
    return line;
}

std::string PokerPlayer::marked() const {
    std::string flags;
    for (const bool on : row().marked()) flags += on ? '1' : '0';
    return flags;
}

std::string PokerPlayer::win() const {
    // The places are tried in this order, and the pay table only if it has figures. The last text
    // of the one found is the win.
    const Node* display = world.find<poker::BigSmallPanel>();
    if (!display) display = world.find<poker::ResultBox>();
    if (!display && spec.payTable.figures) display = world.find<poker::PayTable>();
    return display ? TablePlayer::textsIn(*display).back() : "";
}

poker::PokerBar& PokerPlayer::bar() const {
    auto* bar = world.find<poker::PokerBar>();
    must(bar != nullptr, "the game is gone");
    return *bar;
}

// Hidden rows are passed over, so a visible one must exist when this is called.
poker::CardRow& PokerPlayer::row() const {
    return dynamic_cast<poker::CardRow&>(
        *world.find([](Node& node) { return node.visible() && dynamic_cast<poker::CardRow*>(&node); }));
}
