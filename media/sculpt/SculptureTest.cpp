/*
 * Renders small sculptures onto a sheet and reads single pixels back, so the tests judge what can
 * be seen rather than how it was reckoned. A shared helper turns a place in the user's units into
 * a pixel, and gives its cover and brightness. One test compares brightness under several turns,
 * one checks covered and free places of modelled shapes, and the last asks a mass for its surface
 * without rendering.
 */
#include "media/sculpt/Sculpture.h"

#include <gtest/gtest.h>

namespace art {

namespace {

constexpr Area sheet{-50, -50, 100, 100};

// What a place of a picture shows, from 0 to 1.
struct Seen {
    double covered, bright;
};

// The place goes through the matrix that `under` has at this moment, so it has to be the one the
// picture was rendered with. A place outside the picture's box counts as uncovered and dark.
Seen seenAt(const Layer& picture, const Layer& under, Point place) {
    const PixelBox box = picture.boxOn(under);
    double x = place.x, y = place.y;
    cairo_user_to_device(under, &x, &y);
    const int column = int(x) - box.left, row = int(y) - box.top;
    if (column < 0 || row < 0 || column >= picture.columns() || row >= picture.rows()) return {};
    const std::uint32_t pixel = picture.row(row)[column];
    // Green alone stands for brightness. It is stored already multiplied by cover, so a thin pixel
    // also reads as darker.
    return {double(pixel >> 24) / 255, double(pixel >> 8 & 255) / 255};
}

}  // namespace

TEST(Sculpture, KeepsItsLampAtTheUpperLeftHoweverItIsTurned) {
    const struct {
        const char* name;
        double turn, aside;
    } cases[] = {{"as it was modelled", 0, 1}, {"mirrored", 0, -1}, {"on its head", pi, 1}, {"leaning", .7, 1}};
    for (const auto& one : cases) {
        SCOPED_TRACE(one.name);
        Layer under(sheet, 2);
        cairo_rotate(under, one.turn);
        cairo_scale(under, one.aside, 1);
        Sculpture ball;
        ball.mass(finish::cloth).ball({}, 30, 0x808080);
        const Layer picture = ball.render(under);
        const auto onScreen = [&](double x, double y) {
            x += 50, y += 50, x *= 2, y *= 2;
            // Here the turn is undone, and seenAt applies it again: (-14, -14) becomes device
            // place (72, 72) in every case, whatever the figure's turn.
            cairo_device_to_user(under, &x, &y);
            return seenAt(picture, under, {x, y});
        };
        EXPECT_GT(onScreen(-14, -14).bright, onScreen(14, 14).bright + .2);
    }
}

TEST(Sculpture, ShowsWhatIsThere) {
    const struct {
        const char* name;
        std::function<void(Sculpture&)> model;
        std::vector<Point> there, free;
    } cases[] = {
        {"a ring has a hole", [](Sculpture& s) { s.mass(finish::metal).ring({}, 30, 5, white); }, {{30, 0}, {0, -30}}, {{0, 0}, {40, 0}}},
        {"a plate has the outline it is cut by", [](Sculpture& s) { s.mass(finish::wood).plate(plate(-30, -10, 60, 20), 0, 6, 1, white); }, {{28, 8}}, {{0, 14}, {34, 0}}},
        {"what is turned is as wide on both sides", [](Sculpture& s) { s.mass(finish::wood).turnery(plate(0, -20, 25, 40), {}, white); }, {{-22, 15}, {22, -15}}, {{-29, 0}, {0, 25}}},
        {"pieces of a chain don't swell where they meet", [](Sculpture& s) { s.mass(finish::skin, 20).chain({{{-40, 0, 0}, 8}, {{0, 0, 0}, 8}, {{40, 0, 0}, 8}}, white); }, {{0, 7}, {20, -7}}, {{0, 10}, {-20, 10}}},
        {"a hollow that goes through is open", [](Sculpture& s) { s.mass(finish::wood, 0).ball({}, 30, white).hollow(plate(-8, -8, 16, 16), 60, -60, black); }, {{20, 0}}, {{0, 0}}},
        {"an unseen body hides what is behind it", [](Sculpture& s) {
             // At (0, 0) the front ball, of radius 15, is met first; (0, 25) lies outside it but
             // still within the ball of radius 30 behind.
             s.mass(finish::skin).ball({0, 0, 20}, 15, white).unseen();
             s.mass(finish::skin).ball({0, 0, -20}, 30, white);
         }, {{0, 25}}, {{0, 0}}},
    };
    for (const auto& one : cases) {
        SCOPED_TRACE(one.name);
        const Layer under(sheet, 2);
        Sculpture sculpture;
        one.model(sculpture);
        const Layer picture = sculpture.render(under);
        // The two limits leave room for softened edges, so the places are chosen clear of an
        // outline: the ring covers 25 to 35 from its middle, and 40 is free.
        for (const Point& place : one.there) EXPECT_GT(seenAt(picture, under, place).covered, .95) << place.x << ", " << place.y;
        for (const Point& place : one.free) EXPECT_LT(seenAt(picture, under, place).covered, .5) << place.x << ", " << place.y;
    }
}

TEST(Sculpture, FindsTheSurfaceThatOthersLieOn) {
    Sculpture sculpture;
    Mass& head = sculpture.mass(finish::skin, 0).on(Joint({100, 50, 0}, {.turn = .5})).ball({}, 30, white);
    const Vec nose = head.front({0, 0}), cheek = head.front({18, 0});
    EXPECT_NEAR(nose.z, 30, .1);
    // On a ball of radius 30, 18 aside leaves a height of sqrt(900 - 324) = 24. The joint's place
    // and turn must not show in the answer.
    EXPECT_NEAR(cheek.z, 24, .1);
}

}  // namespace art
