// The figures that cheer beside the amount won: a roaring jaguar on a stairway, and a macaw.
#include "media/parts/Cheering.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Wings.h"
#include "media/slots/games/slot_esquavar/Symbols.h"

namespace art::slot_esquavar {

// The jaguar roars and stretches out both paws, claws and all.
void roaringJaguar(Figure& figure) {
    const Beast him{.neck = {84, 214}, .size = 50, .coat = along({20, 100}, {170, 330}, {0xffdc68, 0xf0a030, 0xa85c10}), .markings = rosettes({-20, 60}, {200, 340}, 7),
                    .belly = {0, 0}, .pads = 0x5c3020};
    // Elbow and wrist count from the neck in units of 50, so (1.52, -.1) puts a foot at (160,
    // 209). The claws come before the paw, which covers their roots.
    const auto paw = [&](double side, Point elbow, Point wrist) {
        const Point foot = him.neck + wrist * him.size;
        // The claws fan out around the line of the forearm, up to .6 radians to either side.
        const double angle = angleOf(him.neck + elbow * him.size, foot);
        for (const double toe : {-.6, -.2, .2, .6}) figure.add(matter::horn, leaf(polar(foot, angle + toe, 24), polar(foot, angle + toe * .8, 46), 4.2), 0xfff4dc);
        raisedPaw(figure, him, side, elbow, wrist);
    };
    const Point tip{186, 236};
    figure.add(matter::fur, strand({{120, 330}, {176, 322}, {196, 280}, tip}, 24, 15), 0xf0a030, all({rosettes({110, 220}, {220, 340}, 6),
                                                                                                      painted(disc(tip, 20), 0x24120c)}));
    // The order gives depth: this paw lies behind the trunk, while the other is drawn after the
    // head and comes before everything.
    paw(-1, {-1.24, -.3}, {-1.1, -1.7});
    beastTrunk(figure, him, 340);
    chestFur(figure, {86, 236}, {84, 338}, 30);
    beadString(figure, "40,226 62,246 86,252 110,246 132,226", 9, {0x28d0a0, 0xffd040, 0x28a0e0});
    sunDisc(figure, {86, 264}, 20, metal::gold, 0x18b890);
    // A roar of 1.25 opens the jaws wider than the .7 to 1 of the jaguar on his pedestal, and
    // still leaves about 4 units of chin below the mouth.
    pasted(figure, {150, 134}, {98, 156}, 1.16, [](Figure& head) { jaguarHead(head, 0, 1.25); }, .1);
    paw(1, {1.5, .9}, {1.52, -.1});
}

void cheeringMacaw(Figure& figure) {
    constexpr std::array<Hue, 3> wing{{{0x78c0ff, 0x2068f0, 0x0c2c98}, {0xfff080, 0xffc020, 0xc07008}, {0xff8868, 0xf02820, 0x980c10}}};
    // Tail and wings are drawn before the body, which hides the roots where they meet it.
    for (int i = 0; i < 5; i++) feather(figure, {{214, 250}, {180. + i * 16, 344}, 12, 0x900c10, i % 2 ? 0x2880f8u : 0xf83828u});
    raisedWing(figure, {240, 226}, 1, 172, wing, .7);
    raisedWing(figure, {192, 226}, -1, 160, wing, 1.2);
    macawsBody(figure, {216, 216}, 1.3);
}

}  // namespace art::slot_esquavar
