/*
 * Assembles a cannon from pictures and text, then animates those parts without making new ones.
 * The constructor fits the layout to the half of the sea, left or right, upper or lower, in which
 * the cannon stands. A shot puts barrel and flash into their extreme state at once, and tweens
 * bring them back to rest.
 */
#include "client/widget/fishing/Cannon.h"

#include "client/assets.h"
#include "client/global.h"
#include "records/multiplayer/Fishing.h"
#include "rules/fishing/Sea.h"

namespace multiplayer::fishing {

namespace {

Image& putArt(Node& into, const Art& art, Spot middle) {
    return putCentred(into, numbered(art.key, 1), {double(art.width), double(art.height)}, middle);
}

Text& putLine(Node& into, const Art& plate, double y, int size, std::uint32_t colour = 0xffffff) {
    return putWords(into, "", {0, y}, plate.width - 14, size, colour);
}

// The size is set back before each new text, so that shrinking for a long name doesn't carry over
// to a shorter one.
void write(Text& text, const std::string& words, int size) {
    if (text.text() == words) return;
    TextStyle style = text.style();
    style.size = size;
    text.style(style);
    text.text(words);
    if (text.textBounds().width > text.width()) shrinkToBox(text);
}

constexpr int nameSize = 16, depositSize = 19, priceSize = 17;

}  // namespace

Cannon::Cannon(Point at, bool own)
    : barrel((putArt(*this, cannonPicture, {}), putArt(*this, barrelPicture, {}))),
      flash(putArt(*this, flashPicture, {})),
      plate(make<Node>()),
      name((putArt(plate, namePicture, {}), putLine(plate, namePicture, -12, nameSize))),
      deposit(putLine(plate, namePicture, 11, depositSize, 0xffe45c)),
      price((putArt(*this, pricePicture, {0, at.y < rules::fishing::seaHeight / 2 ? -18. : 18.}),
             putLine(*this, pricePicture, at.y < rules::fishing::seaHeight / 2 ? -19 : 17, priceSize))) {
    constexpr double aside = 103, beyondButtons = 210;
    // The plate lies on the side of the nearer edge, and the barrel points to the middle. At the
    // lower left, the player's own plate lands at (-210, -2).
    const double side = at.x < rules::fishing::seaWidth / 2 ? -1 : 1,
                 inwards = at.y < rules::fishing::seaHeight / 2 ? 1 : -1;
    this->at(at.x, at.y);
    touchable(false);
    plate.at(side * (own ? beyondButtons : aside), 2 * inwards);
    barrel.pivot(barrelPicture.width * 0.3, barrelPicture.height / 2.);
    barrel.rotation(Angle::degrees(inwards * 90));
    flash.alpha(0);
}

void Cannon::show(const std::string& gunner, Money left) {
    write(name, gunner, nameSize);
    write(deposit, shownMoney(left), depositSize);
}

void Cannon::showPower(int power, Money cost) {
    // Three powers share a picture: 1 to 3 give picture 1, and 4 to 6 give picture 2.
    barrel.texture(assets.gameAssetsManager.texture(numbered(barrelPicture.key, (power + 2) / 3)));
    write(price, shownMoney(cost), priceSize);
}

void Cannon::shoot(double angle) {
    // `recoil`: how far the barrel jumps back; `mouth`: the distance from its pivot to its muzzle.
    constexpr double recoil = 14, mouth = 84;
    // For an angle of -90 degrees, the barrel jumps back to (0, 14) and the flash appears at (0,
    // -84).
    const double x = std::cos(angle), y = std::sin(angle);
    barrel.rotation(Angle::radians(angle));
    barrel.at(-recoil * x, -recoil * y);
    flash.at(mouth * x, mouth * y);
    flash.rotation(Angle::radians(angle));
    flash.alpha(1);
    Clock& motion = scope().clock();
    motion.tween(barrel, 0.16, {{Property::x, 0}, {Property::y, 0}});
    motion.tween(flash, 0.14, {{Property::alpha, 0}});
}

}  // namespace multiplayer::fishing
