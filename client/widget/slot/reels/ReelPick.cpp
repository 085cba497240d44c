/*
 * Puts a tappable button over each marked cell that shows the symbol of the spec, and hands out
 * the prizes in list order as the player taps. A tap goes to `pick`, which removes the button,
 * shows the prize and sends `picked`. The last pick hides the rest and, after a delay, runs the
 * callback kept by `whenOver`.
 */
#include "client/widget/slot/reels/ReelPick.h"

#include <algorithm>

ReelPick::ReelPick(const Playfield& field, const slots::ReelPickSpec& spec, std::vector<int> prizes)
    : field(field), spec(spec), prizes(std::move(prizes)) {
    for (const slots::Cell cell : field.frames.markedCells())
        if (field.round.shown->at(cell) == spec.symbol) offer(cell);
    // `offer` has added one child for each button, so the children count the cells: 5 prizes and 3
    // cells give 3 picks. The parameter `prizes` has been moved from, hence `this->`.
    pickCount = std::min(this->prizes.size(), children().size());
    over = pickCount == 0;
    visible(!over);
}

void ReelPick::offer(slots::Cell cell) {
    const Area place = field.reels.cell(cell);
    auto& button = make<PictureButton>(PictureButton::Pair{});
    button.at(place.x, place.y);
    // An invisible area, so that the whole cell can be touched.
    button.make<Quad>(place.width, place.height, 0x000000).alpha(0);
    button.tapped.connect(scope(), [this, cell, &button] { pick(cell, button); });

    auto& hint = button.make<Node>();
    putArt(hint, spec.hint, {-spec.hint.width / 2.0, -spec.hint.height / 2.0});
    hint.at(place.width / 2, place.height / 2);
    scope().clock().tween(hint, 0.45, {{Property::scaleX, 1.1}, {Property::scaleY, 1.1}},
                          {.ease = sineInOut, .repeat = -1, .back = true});
}

void ReelPick::pick(slots::Cell cell, PictureButton& button) {
    // Keeps the index below within `prizes`.
    if (picksMade == pickCount) return;
    button.visible(false);
    playEffect(spec.sound);
    const int prize = prizes[picksMade++];
    Node* frame = field.frames.replaceClip(cell, spec.opened, spec.rate);
    if (frame && std::ranges::count(spec.values, prize) > 0)
        putArt(*frame, {numbered(spec.prize.key, prize), spec.prize.width, spec.prize.height}, spec.prizeAt);
    picked(cell, prize);
    if (picksMade < pickCount) return;
    visible(false);
    scope().clock().after(spec.after, [this] {
        over = true;
        // The callback is moved out before it runs, because it may dispose of this node.
        if (onOver) std::exchange(onOver, {})();
    });
}

void ReelPick::whenOver(Done done) {
    if (over) return done();
    onOver = std::move(done);
}

void pickOnReels(const Playfield& field, const slots::ReelPickSpec& spec, std::vector<int> prizes,
                 std::function<void(slots::Cell, int)> reveal, Done done) {
    field.wins.cycle([] {}, true);
    auto& pick = field.screen.add(std::make_unique<ReelPick>(field, spec, std::move(prizes)), &field.bar);
    pick.picked.connect(field.round.scope, std::move(reveal));
    pick.whenOver([&pick, done = std::move(done)] {
        pick.dispose();
        done();
    });
}
