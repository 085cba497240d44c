/*
 * Keeps the list of prizes and paints the two pictures that each one needs, the prize on its
 * podium and the sign with its name. A prize's own function draws only the thing itself; the
 * podium, outline and scaling are added here, so these functions can all work in one space of 420
 * by 380.
 */
#include "media/lobby/awards/Prizes.h"

#include "media/paint/Text.h"
#include "media/paint/Typeface.h"
#include "media/parts/Panels.h"

namespace art {

std::span<const Prize> prizes() {
    // Static, because the span only points at the array and callers keep references to its
    // entries.
    static const Prize all[] = {
        {"watch_prize", "watch_point", "WRIST WATCH", wristWatch},
        {"phone_prize", "phone_point", "SMARTPHONE", phone},
        {"camera_prize", "camera_point", "CAMERA", camera},
        {"tablet_prize", "tablet_point", "TABLET", tablet},
        {"laptop_prize", "laptop_point", "LAPTOP", laptop},
        {"television_prize", "television_point", "TELEVISION", television},
        {"motor_prize", "motor_point", "SCOOTER", scooter},
        {"bicycle_prize", "bicycle_point", "BICYCLE", bicycle},
        {"headphones_prize", "headphones_point", "HEADPHONES", headphones},
        {"console_prize", "console_point", "GAME CONSOLE", console},
        {"goldbar_prize", "goldbar_point", "GOLD BARS", goldBars},
        {"travelTicket_japan_prize", "traveljapan_point", "TRIP TO JAPAN", ticketToGate},
        {"travelTicket_korea_prize", "travelkorea_point", "TRIP TO KOREA", ticketToPalace},
        {"travelTicket_paris_prize", "travelparis_point", "TRIP TO PARIS", ticketToTower},
        {"girl_cash100", "cash_point100", "CASH 100", cash100},
        {"girl_cash300", "cash_point300", "CASH 300", cash300},
        {"girl_cash500", "cash_point500", "CASH 500", cash500},
    };
    return all;
}

// A round podium of two steps for a prize, with a cloth on top and lamps along its foot.
static void podium(Figure& p) {
    // Circles lie flat by being squeezed to a fifth of their height. A step joins two such ovals
    // with a plate between them into a drum, and the lower step must come before the upper one,
    // which stands on it.
    const Point top{210, 316};
    const auto lying = [](Point at, double radius) { return scaled(disc(at, radius), at, 1, .2); };
    const auto step = [&](double y, double high, double radius, const Tones& side) {
        p.add(matter::lacquer(4), together({lying({210, y + high}, radius), plate(210 - radius, y, 2 * radius, high), lying({210, y}, radius)}),
              along({210 - radius, 0}, {210 + radius, 0}, side));
        p.add(matter::cast(metal::gold), drawn(lying({210, y}, radius - 2), white, 5));
    };
    step(332, 9, 162, {0x38061c, 0xd4204c, 0xa01238, 0x2c0416});
    // Nine lamps on the front half of the foot only. The middle one is at (210, 368), and the
    // outermost, at an angle of 1.2, are at about y = 348.
    for (int i = -4; i <= 4; i++) {
        const Point at{210 + 158 * std::sin(i * .3), 337 + 31 * std::cos(i * .3)};
        p.add(matter::gem, disc(at, 4), 0xfff0b0);
        p.lamp(at, 13, {0xffd870, .8});
    }
    step(316, 14, 142, {0x5a0618, 0xff4a68, 0xc81c40, 0x4a0414});
    // With a radius of 135 the cloth leaves the gold rim, drawn at 140, in sight.
    p.mark(lying(top, 135), around(top + Point{-30, -20}, 180, {0xff8a98, 0xd42040, 0x7a0a24}));
}

void prizePicture(cairo_t* c, const Prize& prize, Size size) {
    const Size made{420, 380};
    fit(c, made, size, [&](cairo_t* c) {
        Figure p(c, made);
        p.contact.blur = 4;
        podium(p);
        // After the podium, so that the prize stands in front of it; the outline then goes around
        // both.
        prize.draw(p);
        p.outline({0x12061c, .9}, 1.4);
        place(c, p.canvas, 4);
    });
}

void prizeCaption(cairo_t* c, const Prize& prize, Size size) {
    // The 130 kept free are 84 for the sign's margins and 46 for the stars, which are centred on
    // its ends and reach 23 beyond. A name that fills its width therefore puts the stars' tips
    // right at the picture's edges.
    const Font font = fitted(prize.name, typeface::history.at(size.h * .42, 2), size.w - 130);
    const double wide = widthOf(prize.name, font) + 84, high = size.h * .68;
    const Area sign{(size.w - wide) / 2, (size.h - high) / 2, wide, high};
    panel(c, sign, high * .46, {0xc890ff, 0x5a1c9c, 0x22084c}, {.width = 5});
    Figure stars(c, size);
    for (const double x : {sign.x, sign.x + wide}) stars.add(matter::chased(metal::gold, 7), star({x, size.h / 2}, 5, 23, 10));
    stars.outline({0x1c0638, .9}, 1.6);
    place(c, stars.canvas, 3);
    metalLabel(c, prize.name, font, sign.middle(), {.line = 0x1c0638, .lineWidth = 3, .edge = 2.6});
}

}  // namespace art
