#include "media/fourd/Tile.h"

#include "media/paint/Text.h"

namespace art {

void numberBall(Sculpture& sculpture, Vec at, double radius, Colour colour, const std::string& number, double lean) {
    sculpture.mass(finish::lacquer, 0).on(Joint(at, {.tilt = lean})).ball(Vec{}, radius, colour).picture([=](cairo_t* c) {
        painted(disc({}, radius * .62), white)(c);
        painted(lettering(number, {typeface::heavy, radius * (number.size() > 1 ? .74 : .98)}, {0, 0}), 0x141c44)(c);
    }, {-radius, -radius, 2 * radius, 2 * radius});
}

// 4 0 7 2, the first of them right before the player's eyes.
static void hero(Figure& tile) {
    Sculpture balls;
    numberBall(balls, {80, 56, 0}, 48, 0xffc020, "4", -.12);
    numberBall(balls, {148, 26, -40}, 31, 0xff4434, "0", .14);
    numberBall(balls, {158, 88, -30}, 33, 0x28c068, "7", .2);
    numberBall(balls, {14, 92, -40}, 31, 0x9a58f8, "2", -.2);
    balls.put(tile);
}

GameLook lotteryTile() { return {"number_4d", "4D Lottery", 0x1d52bc, 0xffd23c, metal::gold, hero, typeface::sport, "万字彩票",
                                 "Xổ Số 4D", "Togel 4D", "หวย 4D"}; }

}  // namespace art
