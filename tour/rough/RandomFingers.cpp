/*
 * Finds the places on the stage that take touches, and taps, holds or drags there. `look` walks
 * the node tree and refills `buttons` and `others`, from which `aim` and `leastTried` then pick,
 * so it must run first. `aim` records each touch in `trail`, for `learn` and `playAgain`, and each
 * button in `touched`, for `tapAgain` and `shun`. The counts in `tries` outlive a look, since they
 * belong to positions and not to nodes.
 */
#include "tour/rough/RandomFingers.h"

#include "client/widget/game_header.h"
#include "client/widget/PictureButton.h"
#include "engine/ui/Button.h"
#include "engine/ui/TextInput.h"

#include <algorithm>
#include <limits>

void RandomFingers::fumble(Header header) {
    look(header);
    touched.clear();
    const int kind = random.below(20);
    if (kind < 10) {
        tap(aim());
    } else if (kind < 12) {
        world.stage.press(aim());
        wait(2);
        world.stage.release();
    } else if (kind < 14) {
        drag(1 + random.below(2));
    } else {
        pressWithBoth();
    }
    if (world.stage.focus()) fillIn();
    wait(random.chance(0.15) ? 4 : 0.4);
}

Point RandomFingers::choose() {
    look(Header::spared);
    return aim();
}

void RandomFingers::tapAgain() {
    look(Header::spared);
    const auto offered = [&](const Target& one) { return std::ranges::count(buttons, one.key(), &Target::key) > 0; };
    // Drops buttons that have gone or moved, since a tap at their old place could hit something
    // else.
    std::erase_if(touched, [&](const Target& one) { return !offered(one); });
    if (buttons.empty()) return;
    tap(touched.empty() ? leastTried(1).at : touched.front().at);
    // Without this, a second call in a row would tap the same button again instead of the one
    // tried least.
    touched.clear();
}

void RandomFingers::playAgain(const std::function<bool()>& begun) {
    if (habit.empty()) return fumble(Header::spared);
    for (const Point at : habit) {
        // Asked before each tap, so that the rest of the habit isn't tapped into a round that has
        // begun.
        if (begun()) break;
        tap(at);
        wait(0.4);
    }
    // `tap` records nothing, so without this a later `learn` would take up older touches.
    trail = habit;
}

void RandomFingers::shun() {
    // In `aim`, chance adds at most 79 to ten times the count. So if all counts were equal, a
    // button shunned once can't be picked until the others have had 13 more tries: 130 + 79
    // exceeds 200. `tryNext` counts under other keys, because it sets `among`.
    for (const Target& target : touched) tries[target.key()] += 20;
}

void RandomFingers::tryNext() {
    // Here the header is wanted, since it leads out of a game.
    look();
    for (Target& button : buttons) button.among = int(buttons.size());
    // Some games need more than buttons: covers are picked, cards are peeled, and tiles are dragged into order.
    if (!others.empty() && (buttons.empty() || random.chance(0.4))) {
        const Point at = random.oneOf(others).at;
        const int kind = random.below(4);
        if (kind == 0)
            carry(at, {at.x, at.y - 320});
        else if (kind == 1)
            carry(at, random.oneOf(others).at);
        else
            tap(at);
    } else if (!buttons.empty()) {
        tap(leastTried(1).at);
    }
    world.run(0.3);
}

// Fills in the whole form with a text that is valid as a number, an amount or a word.
void RandomFingers::fillIn() {
    world.find([](Node& node) {
        if (auto* input = dynamic_cast<TextInput*>(&node); input && input->enabled()) {
            input->text("0001");
            input->changed();
        }
        return false;
    });
}

// ---- what to touch

void RandomFingers::look(Header header) {
    buttons.clear();
    others.clear();
    collect(world.stage.root(), 0, header);
}

void RandomFingers::collect(Node& node, int place, Header header) {
    if (!node.visible() || !node.touchable()) return;
    if (header == Header::spared && dynamic_cast<game_header*>(&node)) return;
    const bool button = dynamic_cast<PictureButton*>(&node) || dynamic_cast<Button*>(&node);
    if (button || node.touchAsOne() || node.children().empty()) {
        const Rect own = node.bounds(node);
        const Target target{node.toStage({own.x + own.width / 2, own.y + own.height / 2}), place};
        // The node around a picture may take the touch instead of the picture.
        const bool free =
            world.stage.reachable(node) || (!button && node.parent() && world.stage.reachable(*node.parent()));
        if (free) (button ? buttons : others).push_back(target);
    }
    // Such a node is one target as a whole. Other buttons are searched further, so their parts may
    // land in `others`.
    if (node.touchAsOne()) return;
    int next = 0;
    // Hidden children use up a number too, so a button keeps its `place`, and with it its count,
    // when a sibling before it is hidden.
    for (const auto& child : node.children()) collect(*child, next++, header);
}

Point RandomFingers::aim() {
    constexpr std::size_t remembered = 8;
    if (trail.size() == remembered) trail.erase(trail.begin());
    // With both kinds in sight, 70% of the touches go to buttons, 9% anywhere and 21% to the
    // others.
    if (!buttons.empty() && random.chance(0.7)) return trail.emplace_back(touched.emplace_back(leastTried(8)).at);
    return trail.emplace_back(others.empty() || random.chance(0.3) ? anywhere() : random.oneOf(others).at);
}

Point RandomFingers::anywhere() {
    return {double(random.below(int(Stage::size.width))), double(random.below(int(Stage::size.height)))};
}

// Prefers buttons that were seldom tried, so that a button that is seldom visible is tried, too. The larger `blur`, the
// more is left to chance.
const RandomFingers::Target& RandomFingers::leastTried(int blur) {
    const Target* chosen = &buttons.front();
    int least = std::numeric_limits<int>::max();
    for (const Target& button : buttons) {
        // With a `blur` of 1, chance adds at most 9 and only breaks ties. With 8 it adds up to 79,
        // so a button may win against one with 7 tries fewer, but not 8.
        const int count = tries[button.key()] * 10 + random.below(blur * 10);
        if (count < least) least = count, chosen = &button;
    }
    ++tries[chosen->key()];
    return *chosen;
}

// ---- gestures

void RandomFingers::tap(Point at) {
    world.stage.press(at);
    wait(0.1);
    world.stage.release();
}

void RandomFingers::carry(Point from, Point to) {
    world.stage.press(from);
    wait(0.1);
    world.stage.move(to);
    world.stage.release();
}

void RandomFingers::drag(int fingers) {
    for (int finger = 0; finger < fingers; ++finger) world.stage.press(aim(), finger);
    for (int moves = 1 + random.below(4); moves > 0; --moves) {
        wait(0.1);
        for (int finger = 0; finger < fingers; ++finger) world.stage.move(anywhere(), finger);
    }
    for (int finger = 0; finger < fingers; ++finger) world.stage.release(finger);
}

// Mostly both fingers are lifted in the same tick. Otherwise one finger stays down while the screen changes beneath it.
void RandomFingers::pressWithBoth() {
    world.stage.press(aim(), 0);
    world.stage.press(aim(), 1);
    wait(0.2);
    world.stage.release(0);
    if (random.chance(0.3)) wait(2);
    world.stage.release(1);
}

// Lasts from a hundredth of the given time to all of it, so 4 gives 0.04 to 4 s, and never
// nothing.
void RandomFingers::wait(double mostSeconds) { world.run(mostSeconds * (1 + random.below(100)) / 100); }
