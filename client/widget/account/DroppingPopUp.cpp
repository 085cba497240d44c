#include "client/widget/account/DroppingPopUp.h"

#include "client/widget/account/MoneyBar.h"
#include "client/widget/popUp.h"
#include "client/widget/put.h"
#include "engine/display/Stage.h"
#include "engine/ui/PopUps.h"

#include <cmath>

// Without a veil, its opener can be tapped once more before it has come.
void DroppingPopUp::show(Node& opener, std::unique_ptr<DroppingPopUp> popUp) {
    static NodeLink last;
    if (last.get()) return;
    last = NodeLink(popUp.get());

    const bool modal = popUp->veil == Veil::beneath;
    popUp->visible(false);
    auto& shown =
        PopUps::of(*opener.stage()).show(std::move(popUp), opener.scope(), {.modal = modal, .centred = false});
    shown.scope().motion().after(0.1, [&shown] { shown.drop(); });
}

void DroppingPopUp::drop() {
    at((Stage::size.width - extent.width) / 2, -Stage::size.height / 3);
    visible(true);
    const double rest = std::floor((Stage::size.height - extent.height) / 2);
    scope().motion().tween(*this, 0.5, {{Property::y, rest}}, {.ease = elasticOut});
}

void DroppingPopUp::leave() {
    touchAsOne(true);
    scope().motion().tween(*this, 0.3, {{Property::y, -Stage::size.height}}, {.done = [this] { dispose(); }});
}

Image& DroppingPopUp::putPage(const FullPageSkin& skin, const Picture& title) {
    put(*this, Placed{skin.background}).touchable(true);
    put(*this, popUpFrame(), skin.board);
    putButton(*this, skin.back, [this] { leave(); });
    make<MoneyBar>(skin.balance);
    return put(*this, {title, skin.title});
}
