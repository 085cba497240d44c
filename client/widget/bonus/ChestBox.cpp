#include "client/widget/bonus/ChestBox.h"

#include "client/assets.h"
#include "client/widget/put.h"

ChestBox::ChestBox()
    : amount(make<Score>(bonusArt::chestDigits)),
      chest(put(*this, bonusArt::chest, {0, 0, bonusArt::chest.size.width, bonusArt::chest.size.height},
                scope().clock())) {
    chest.loops(false);
    chest.stop();
    amount.visible(false);
    amount.raise();
}

Rect ChestBox::contents() const {
    const auto [x, y, wide, high] = bonusArt::chestTouch;
    return {x, y, wide, high};
}

void ChestBox::touched(std::span<const Touch> touches) {
    for (const Touch& touch : touches)
        if (touch.phase == Touch::ended && contents().contains(toOwn(touch.at))) tapped();
}

void ChestBox::open(bool chosen, Money holds) {
    const Rect body = contents();
    amount.value(holds);
    amount.centreAt({body.x + body.width / 2, 76 + bonusArt::chestDigits.size.height / 2}, bonusArt::chest.size.width);
    amount.visible(true);
    const double full = amount.scaleX();
    amount.scale(0.1);
    scope().clock().tween(amount, 1, {{Property::scaleX, full}, {Property::scaleY, full}}, {.ease = sineIn});
    if (chosen) {
        chest.play();
        assets.soundManager.playSfx(assets.bonusAssetsManager, "treasureBox_open", SoundOf::game, 0, 1700);
    } else {
        chest.frames({texture(bonusArt::leadChest)});
        amount.tone({.saturation = -1});
    }
}
