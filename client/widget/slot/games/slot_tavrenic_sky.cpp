/*
 * Builds the scenery with clouds, hills and drummers, and a black sheet over the reels, then
 * changes them by clips and alpha tweens on demand. The clouds stay hidden until `darken`, and the
 * drummers stand still until `drum` plays their clips there and back. `liftShade` and `clear` undo
 * `darken` in two separate steps, so the reels can brighten while the clouds still race.
 */
#include "client/widget/slot/games/slot_tavrenic_sky.h"

#include "client/assets.h"
#include "client/widget/slot/parts.h"

#include <algorithm>

namespace tavrenic = slots::tavrenic;

namespace {

constexpr double shadeDepth = 0.6, shadeSeconds = 0.5, clearingSeconds = 1, restSeconds = 0.2;

void hide(Clip& clip) {
    clip.stop();
    clip.visible(false);
}

}  // namespace

slot_tavrenic_sky::slot_tavrenic_sky(const Playfield& field) {
    Node& valley = field.screen.add(std::make_unique<Node>(), &field.reels);
    valley.touchable(false);
    clouds = &::put(valley, tavrenic::storm, tavrenic::stormAt, valley.scope().clock());
    hide(*clouds);
    putArt(valley, tavrenic::hills, {playArea.x, playArea.y});
    left = put(valley, tavrenic::leftDrummer);
    right = put(valley, tavrenic::rightDrummer);
    shade = &field.screen.add(std::make_unique<Quad>(playArea.width, playArea.height, 0x000000), &field.bar);
    shade->y(playArea.y);
    shade->touchable(false);
    shade->visible(false);
}

slot_tavrenic_sky::DrummerClips slot_tavrenic_sky::put(Node& into, const tavrenic::Drummer& drummer) {
    const auto [width, height] = drummer.acts.size;
    const auto add = [&](const ClipArt& art) -> Clip* {
        Clip& clip = ::put(into, art, {drummer.at.x, drummer.at.y, width, height}, into.scope().clock());
        clip.loops(false);
        clip.stop();
        return &clip;
    };
    // Without art for the way back, the second clip gets the frames of the first in reverse order:
    // 1, 2, 3 become 3, 2, 1.
    const DrummerClips shown{add(drummer.acts), add(drummer.returns ? drummer.returns : drummer.acts)};
    if (!drummer.returns) {
        auto back = assets.gameAssetsManager.frames(drummer.acts.prefix);
        std::ranges::reverse(back);
        shown.returns->frames(std::move(back));
    }
    shown.returns->visible(false);
    return shown;
}

void slot_tavrenic_sky::drum(const DrummerClips& who, Done back) {
    const auto turn = [](Clip& from, Clip& to) {
        hide(from);
        to.visible(true);
    };
    // Both handlers are connected before the clip plays and serve for one drumming. `[=]` copies
    // the two clip pointers and `back`, so the handlers don't depend on the arguments of this
    // call.
    who.acts->complete.connect(who.acts->scope(), who.acts->scope().once([=] {
        who.acts->scope().clock().after(restSeconds, [=] {
            turn(*who.acts, *who.returns);
            who.returns->play();
        });
    }));
    who.returns->complete.connect(who.returns->scope(), who.returns->scope().once([=] {
        turn(*who.returns, *who.acts);
        if (back) back();
    }));
    who.acts->play();
}

void slot_tavrenic_sky::drumLeft(Done back) { drum(left, std::move(back)); }

void slot_tavrenic_sky::darken() {
    clouds->visible(true);
    clouds->play();
    // `fade` leaves the alpha at 1, so without this the shade would appear at full black.
    shade->alpha(0);
    shade->visible(true);
    shade->scope().clock().tween(*shade, shadeSeconds, {{Property::alpha, shadeDepth}});
}

void slot_tavrenic_sky::fade(Node& node) {
    // The alpha returns to 1 once the node is hidden, because `darken` shows the clouds again
    // without setting theirs.
    node.scope().clock().tween(node, clearingSeconds, {{Property::alpha, 0}}, {.done = [&node] {
                                   node.visible(false);
                                   node.alpha(1);
                               }});
}

void slot_tavrenic_sky::liftShade() { fade(*shade); }

void slot_tavrenic_sky::clear() { fade(*clouds); }

void slot_tavrenic_sky::flash(Node& into) { putOnce(into, tavrenic::flash, playArea, into.scope().clock()); }
