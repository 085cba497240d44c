/*
 * Opens pop-ups that drop onto the stage, one at a time, and takes them off again. show() hands
 * the hidden pop-up to the stage's PopUps and starts drop() a moment later, and leave() slides it
 * out before it is disposed of. Both use slide(), which picks the axis from deviceUpright, so
 * drop() has to set that first.
 */
#include "client/widget/account/DroppingPopUp.h"

#include "client/widget/account/MoneyBar.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"

#include <algorithm>
#include <cmath>

// Does nothing while another such pop-up is open. If the first pop-up has no veil, the player can tap the opener again
// while the pop-up drops in, and would get two.
void DroppingPopUp::show(Node& opener, std::unique_ptr<DroppingPopUp> popUp) {
    // One link serves all kinds of DroppingPopUp, so an open settings page also keeps the account
    // pop-up from opening.
    static NodeLink last;
    if (last.get()) return;
    last = NodeLink(popUp.get());

    // This is read before the pop-up is moved away below, which leaves the pointer empty.
    const bool modal = popUp->veil == Veil::beneath;
    // Until drop() has given it a starting place, the pop-up would show up where it doesn't
    // belong.
    popUp->visible(false);
    auto& shown =
        PopUps::of(*opener.stage()).show(std::move(popUp), opener.scope(), {.modal = modal, .centred = false});
    shown.scope().clock().after(0.1, [&shown] { shown.drop(); });
}

void DroppingPopUp::drop() {
    const auto [width, height] = Stage::size;
    deviceUpright = PopUps::of(*stage()).upright;
    if (deviceUpright) {
        const double zoom = std::min(1., height / extent.width);
        scale(zoom);
        rotation(Angle::degrees(-90));
        // After the turn by -90 degrees the pop-up's own top left corner is at the bottom left,
        // its width runs up the stage and its height to the right. So y is the lower edge of a
        // centred pop-up, and only x is left to slide.
        at(-width / 3, (height + extent.width * zoom) / 2);
        slide(std::floor((width - extent.height * zoom) / 2), 0.5, elasticOut);
    } else {
        at((width - extent.width) / 2, -height / 3);
        slide(std::floor((height - extent.height) / 2), 0.5, elasticOut);
    }
    visible(true);
}

void DroppingPopUp::slide(double to, double seconds, Ease ease, Fn done) {
    scope().clock().tween(*this, seconds, {{deviceUpright ? Property::x : Property::y, to}},
                          {.ease = ease, .done = std::move(done)});
}

void DroppingPopUp::leave() {
    touchAsOne(true);
    slide(deviceUpright ? -Stage::size.width : -Stage::size.height, 0.3, quadOut, [this] { dispose(); });
}

Image& DroppingPopUp::putPage(const FullPageSkin& skin, const Picture& title) {
    put(*this, Placed{skin.background}).touchable(true);
    put(*this, popUpFrame(), skin.board);
    putButton(*this, skin.back, [this] { leave(); });
    make<MoneyBar>(skin.balance);
    return put(*this, {title, skin.title});
}
