// The background of the reels: a crowded boxing arena. In free games its light is blue, and the ring is empty.
#include "media/paint/Noise.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/slots/games/slot_farvessa/Symbols.h"

namespace art::slot_farvessa {

// A spectator as seen from the ring, lit by the lamps above. Some cheer with one fist, some with both.
static void spectator(Layer& people, Point head, double size, SeededRandom& random) {
    static constexpr Colour skins[] = {0xf0b890, 0xc88458, 0x8c5434, 0xe0a070}, hairs[] = {0x281818, 0x5c3018, 0x141020, 0xa86828},
                            shirts[] = {0xe03048, 0x3070e8, 0xf0b030, 0x28a890, 0xe8e0f0, 0x8848d0};
    // Taking .01 off the count keeps the truncated number a valid index: with four skins the top
    // value is 3.99, which gives 3.
    const auto any = [&](const auto& colours) { return colours[std::size_t(random.between(0, double(std::size(colours)) - .01))]; };
    const Colour skin = any(skins), hair = any(hairs), shirt = any(shirts);
    const auto at = [&](double x, double y) { return head + Point{x, y} * size; };
    const double arms = random.between(0, 1);
    // One number decides both arms: above .55 the fist on the right is up, above .8 the left one
    // as well, so about 55 in 100 people raise none, 25 raise one and 20 both.
    for (const double side : {-1., 1.})
        if (arms > (side > 0 ? .55 : .8)) {
            drawn(curve({at(side * 11, 16), at(side * 16, 2), at(side * 13, -14)}), skin * .85, 5 * size)(people);
            painted(disc(at(side * 13, -16), 4 * size), skin)(people);
        }
    painted(blob({{at(-15, 44), true}, at(-15, 18), at(-6, 10), at(6, 10), at(15, 18), {at(15, 44), true}}), down(at(0, 10).y, at(0, 44).y,
                                                                                                                  {{0, shirt}, {1, shirt * .35}}))(people);
    painted(oval(head, 7 * size, 8.6 * size), down(at(0, -8).y, at(0, 9).y, {{0, mix(skin, white, .2)}, {1, skin * .6}}))(people);
    painted(blob({{at(-8, 1), true}, at(-8, -7), at(0, -12), at(8, -7), {at(8, 1), true}, at(3, -5), at(-3, -5)}), hair)(people);
    drawn(curve({at(-7, -7), at(0, -11.6), at(7, -7)}), {0xfff0c8, .7}, 1.3 * size)(people);
}

void crowd(Layer& scene, bool freeGames) {
    filled(down(0, 570, freeGames ? Tones{0x101850, 0x381868, 0x0c0c30} : Tones{0x3c1420, 0x6c2c20, 0x180810}))(scene);
    // The fixed seed gives the same crowd on each call. Adding or dropping a random draw in
    // spectator changes the people who come after it.
    SeededRandom random(5);
    constexpr int rows = 11;
    for (int row = 0; row < rows; row++) {
        const double near = double(row) / (rows - 1), size = lerp(.55, 1.5, near), pitch = 30 * size;
        // Each row gets its own layer, so the tint below touches that row alone, thinning from .72
        // at the back to .3 in front. Rows are put down from back to front, so nearer people cover
        // those behind.
        Layer people = scene.blank();
        // Odd rows start half a pitch in, so heads show between those of the row before. The power
        // of 1.35 crowds the far rows together: row 5 lands near y 197, where an even spread would
        // give 233.
        for (double x = row % 2 * pitch / 2; x < 970; x += pitch)
            spectator(people, {x + random.between(-4, 4) * size, lerp(66, 400, std::pow(near, 1.35)) + random.between(-4, 4) * size}, size, random);
        tint(people, filled({freeGames ? 0x140c40u : 0x2c0c14u, lerp(.72, .3, near)}));
        people.put(scene);
    }
    motes(scene, freeGames ? 90 : 40, {0, 40}, {960, 340}, {white, 0xffe0a0}, 7);
    for (const double x : {20., 200., 760., 940.}) {
        // The factor .7 pulls the feet of the beams towards the middle: the lamp at x 20 lights 24
        // to 294, the one at 940 lights 668 to 938.
        added(painted(facet({{x, 0}, {x * .7 + 10, 570}, {x * .7 + 280, 570}}), down(0, 570, {{0, {0xfff0c0, .6}}, {1, {0xffb222, .05}}})))(scene);
        glowSpot(scene, {x, 8}, 70, {0xffffff, .9});
    }
}

void scene(cairo_t* under, bool freeGames) {
    Layer scene(under, {0, 0, sceneWidth, sceneHeight});
    crowd(scene, freeGames);
    painted(plate(0, 440, 960, 130), down(440, 570, {0x48c0d8, 0x0c4c68}))(scene);
    for (const double x : {60., 900.})
        clipped(plate(0, 440, 960, 130), [&](cairo_t* c) { placed(added(painted(disc({0, 0}, 1), fading({0, 0}, 1, {0xfff4d0, .6}))),
            {x, 476}, 150, 36)(c); })(scene);
    painted(plate(0, 436, 960, 9), down(436, 445, {0xf8f0e0, 0x9c8c80}))(scene);  // the apron's edge
    Figure gear(scene);
    if (!freeGames) {
        // The tiger's banner hangs over one corner, a pair of gloves over the other.
        gear.add(matter::silk, blob("2,70 | 58,70 | 58,236 | 30,214 | 2,236 |"), down(70, 236, {0xffb838, 0xd85810}),
                 drawn(blob("2,70 | 58,70 | 58,236 | 30,214 | 2,236 |"), 0x281010, 5));
        gear.stamp(placed([](cairo_t* c) { drawnSymbol(c, tigerHead).put(c); }, {1, 116}, .39));
        gear.mark(drawn(together({curve("917,100 903,170"), curve("917,100 929,190")}), 0xfff0d8, 2));
        // A turn close to half a circle hangs the gloves cuff up, and the opposite signs put their
        // thumbs on opposite sides.
        boxingGlove(gear, {903, 184}, .38, -3, 0x2878e0);
        boxingGlove(gear, {929, 206}, .38, 3, 0x2878e0);
    }
    for (const auto& [y, colour] : {std::pair{320., 0xe82028}, {362., 0xfffaf0}, {404., 0x2868e0}})
        gear.add(matter::silk, wire({{20, y}, {480, y + 14}, {940, y}}, 9), colour);
    // The posts come after the ropes so that their pads hide the rope ends at x 20 and 940.
    for (const double x : {14., 918.}) {
        gear.add(matter::cast(metal::steel), plate(x + 7, 280, 14, 200, 6));
        gear.add(matter::lacquered, plate(x, 302, 28, 122, 10), x < 480 ? 0xe82028 : 0x2868e0, painted(star({x + 14, 362}, 5, 11, 5), white));
    }
    if (!freeGames) {  // two boxers
        // Each boxer is outlined on a figure of his own, so the line goes round him and not round
        // the ropes and posts.
        pasted(gear, {300, 340}, {80, 425}, .54, [](Figure& tiger) {
            punchingTiger(tiger);
            tiger.outline({0x240c08, .95}, 1.6);
        });
        pasted(gear, {150, 402}, {916, 396}, .42, [](Figure& champion) {
            boxer(champion, {});
            champion.outline({0x240c08, .95}, 1.6);
        });
    }
    // The gear has to be on the scene before grade, so that it gets the same toning as the crowd.
    // The finished layer reaches under only with the last call.
    place(scene, gear.canvas, 4);
    grade(scene, .14, 1.2, .08);
    scene.put(under);
}

}  // namespace art::slot_farvessa
