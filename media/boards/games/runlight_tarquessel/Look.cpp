// Four Foes of the Monkey King: the game's lamps, banners, captions and tile.
#include "media/boards/Award.h"
#include "media/boards/games/runlight_tarquessel/Drawings.h"
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Words.h"

namespace art::runlight_tarquessel {

namespace {

namespace named = boards::journey;

// The drawing space of a posed fighter. banner, monkeyInRing and the award's cheering all pass it
// along with a posed sketch, so the three stay in step when it changes.
constexpr Size puppet{280, 280};

// Turns a head that also needs a mood into a plain Sketch. The head is copied into the lambda, so
// nothing here has to outlive the call.
Sketch calm(Head head) {
    return [head](Figure& figure) { head(figure, Mood::calm); };
}

// A treasure on its lamp. The lamp's colour stays visible all around it, since players bet on colours.
Sketch onLamp(void (*treasure)(Figure&)) {
    return [treasure](Figure& figure) { figure.stamp([treasure](cairo_t* c) { putSketch(c, treasure, {50, 50}, 92); }); };
}

void housing(Figure& figure) {
    // The star's notches reach in to 45, just outside the ring's outer edge at 44, so a thin band
    // of forged gold shows all around the ring.
    figure.add(matter::forged(metal::gold, 4), star({50, 50}, 16, 51, 45));
    figure.add(matter::cast(metal::gold), ring({50, 50}, 44, 38));
}

// The look is built on the first call, and later calls return the same object. Another source file
// builds the map kinds at start-up, in an order that C++ leaves open, so look should not be called
// from a static initialiser. The order of the figures has to match the captions all_1 to all_4 in
// kinds: peaches, fire wheels, lotuses, gourds.
const LightLook& look() {
    static const LightLook one{.table = {"runlight_tarquessel", 0xc8461c, 0x6a1c10, 0xffd63c, &metal::gold, {}, {}, typeface::history},
                               .figures = {onLamp(peach), onLamp(fireWheel), onLamp(lotus), onLamp(gourd)},
                               .housing = housing, .scene = cloudRoad, .vista = mountainPalace,
                               .lastStep = &fightExplained, .kinds = kinds, .specials = specialsPage};
    return one;
}

// The lambda copies the two views, not the characters behind them, so the text of code and pose
// has to outlive the sketch. The costume is looked up afresh at each drawing.
Sketch posed(std::string_view code, std::string_view pose, double forwards) {
    return [=](Figure& figure) { fighter(figure, costumeOf(code), pose, forwards); };
}

void lettered(cairo_t* c, const std::string& words, std::string_view language, double size, Point middle, Size room) {
    const Font font = fitted(words, typeface::brush.at(size, 0, language), room);
    // Outline and edge follow the size asked for, not the font that fitted returned. At size 40
    // the outline is 2.8 wide, however long the name is.
    metalLabel(c, words, font, centred(words, font, middle), {.line = 0x4a0808, .lineWidth = size * .07, .edge = size * .04});
}

void banner(cairo_t* c, std::string_view code, const std::string& name, std::string_view language, double forwards) {
    // Banners are laid out for a foe and mirrored for the hero, whose forwards is -1, across a
    // width of 520: the slanted end at 430 lands at 90, and the outer end at -8 lands at 528.
    const auto x = [=](double outer) { return forwards > 0 ? outer : 520 - outer; };
    const Hue& hue = forwards > 0 ? costumeOf(code).robe : hue::red;
    // The outer end lies 8 units outside the picture, so the 6-wide gold outline does not show as
    // a line down that side.
    const Shape band = facet({{x(-8), 44}, {x(512), 44}, {x(430), 286}, {x(-8), 286}});
    painted(band, down(44, 286, {{0, hue.body}, {1, hue.deep * .7}}), [&](cairo_t* c) { starburst(c, {x(230), 150}, 380, 26, alpha(hue.light, .7), 2); })(c);
    drawn(band, down(44, 286, {0xfff3b8, 0xe09a22}), 6)(c);
    // The clip ends at 283, where the outline around the band's lower edge at 286 begins, so the
    // fighter never covers that rim. It starts at 0, above the band's top at 44, so his head may
    // rise out of the band.
    clipped(plate(0, 0, 520, 283), [&](cairo_t* c) { putSketch(c, posed(code, "cast", forwards), {x(240), 170}, 330, 0, puppet); })(c);
    lettered(c, name, language, 40, {x(260), 262}, {290, 44});
}

void addFighters(Gallery& gallery, const boards::JourneySpec& journey) {
    // One row for the hero and then one for each boss, in the order of journey.bosses. The loop
    // below uses the same index for both, so five rows serve at most four bosses, and a new boss
    // needs a new row here.
    static const Texts names[] = {{"Monkey King", "孙悟空", "Tôn Ngộ Không", "Raja Kera", "ราชาวานร"},
                                  {"Sea Dragon", "海龙王", "Long Vương", "Naga Laut", "ราชามังกร"},
                                  {"Spider Queen", "蜘蛛精", "Nhện Tinh", "Ratu Laba-laba", "ปีศาจแมงมุม"},
                                  {"Fan Princess", "铁扇公主", "Thiết Phiến", "Putri Kipas", "องค์หญิงพัดเหล็ก"},
                                  {"Three-Eyed General", "二郎神", "Nhị Lang Thần", "Jenderal Tiga Mata", "เทพสามตา"}};
    for (std::size_t i = 0; i <= journey.bosses.size(); ++i) {
        const boards::Fighter& one = i == 0 ? journey.hero : journey.bosses[i - 1];
        const double forwards = i == 0 ? -1 : 1;
        for (const std::string_view pose : boards::poses) addSketch(gallery, boards::fighterPicture(one.code, pose), posed(one.code, pose, forwards));
        // The index and the direction are copied, but the fighter is held by reference, so the
        // journey has to live as long as the gallery draws from it.
        gallery.add(one.banner, [=, &one](cairo_t* c, const Wanted& wanted) { banner(c, one.code, in(names[i], wanted.language), wanted.language, forwards); });
        // Only foes become slot symbols. The hero has index 0 and is left out, so the symbols
        // count from 1.
        if (i > 0)
            gallery.add(numbered(named::slotSymbol.key, int(i)),
                        [&one](cairo_t* c, const Wanted&) { putSketch(c, calm(costumeOf(one.code).head), {30, 30}, 54); });
    }
    gallery.add(named::versus.key, [](cairo_t* c, const Wanted&) {
        starburst(c, {110, 90}, 90, 14, 0xffd040, 6);
        lettered(c, "VS", "eng", 120, {110, 90}, {170, 130});
    });
    addSketch(gallery, named::slotFrame.key, [](Figure& figure) {
        figure.add(matter::forged(metal::gold, 4), plate(2, 2, 206, 77, 14));
        // Reels stand 64 apart, at 10, 74 and 138, and the third ends at 200, inside the plate
        // that ends at 208. A fourth would start at 202 and run over the edge, so more reels need
        // a wider plate. The dark ends of the gradient make each window look like a curved drum.
        for (int reel = 0; reel < named::slotReels; ++reel)
            figure.mark(plate(10 + 64 * reel, 10, 62, 62, 7), down(10, 72, {0xb08c64, 0xfff6e0, 0xfff6e0, 0xb08c64}));
    });
}

void logo(cairo_t* c, const Wanted& wanted) {
    // The burst alternates between two states over the four frames, while the monkey further down
    // is glad only in frame 3. Burst, cloud, head and words are painted in this order, each over
    // the one before.
    starburst(c, {240, 130}, 130, 20, 0xffe070, wanted.frame % 2);
    Figure cloud(c, wanted.size);
    for (const Point at : Line{"84,200 376,200 130,170 330,170 190,158 270,158"}) cloud.add(matter::wax, disc(at, 42), down(116, 250, {0x5a7cf0, 0x14206c}));
    cloud.add(matter::lacquer(8), plate(70, 144, 320, 106, 50), down(144, 250, {0x3450c8, 0x101858}));
    place(c, cloud.canvas, 3);
    putSketch(c, [&](Figure& head) { monkey(head, wanted.frame == 3 ? Mood::glad : Mood::calm); }, {232, 76}, 130);
    lettered(c, "Four Foes of the", "eng", 34, {228, 166}, {300, 40});
    lettered(c, "Monkey King", "eng", 62, {228, 212}, {340, 66});
}

void addBonusShow(Gallery& gallery, const boards::JourneySpec& journey) {
    gallery.addClip(named::logo.key, 4, logo);
    gallery.addClip(named::bonusGround.key, 3, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        filled(around(middle, 200, {0xffb030, 0xd8301c, 0x5a0820}))(c);
        for (int i = 0; i < 14; ++i) {
            // The 14 rays are spaced 25.7 degrees apart and each fills half of its space. A frame
            // turns them by a third of that, about 8.6 degrees, so the step after the last of the
            // three frames gives frame 0 again and the clip loops without a jump. The dot in 3.
            // keeps the division from rounding down to 0.
            const double angle = 2 * pi * (i + wanted.frame / 3.) / 14;
            painted(facet({middle, polar(middle, angle, 220), polar(middle, angle + pi / 14, 220)}),
                    around(middle, 220, {{0, {0xfff6c0, .8}}, {1, {0xffc040, .15}}}))(c);
        }
    });
    for (const boards::Announcement& one : journey.announcements)
        gallery.addClip(one.caption, 2, [&one](cairo_t* c, const Wanted& wanted) {
            // The same kindTitle serves the rules pages, so an announcement looks like its entry
            // there. The announcement is held by reference and must outlive the gallery.
            kindTitle(c, look(), one.kind, wanted.language, {0, 1, 480, 127});
        });
    gallery.add(named::jackpot.key, [](cairo_t* c, const Wanted& wanted) {
        panel(c, {1, 12, 198, 76}, 16, nightBlue);
        lettered(c, kindName(look(), "jackpot", wanted.language), wanted.language, 34, {100, 19}, {170, 32});
    });
    gallery.add(named::ball.key, [](cairo_t* c, const Wanted&) {
        starburst(c, {80, 80}, 80, 18, 0xffd040, 1);
        filled(around({80, 80}, 62, {{0, white}, {.6, 0xfff0a0}, {.72, {0xffb020, .9}}, {1, {0xff8a10, 0}}}))(c);
    });
    // The burst grows from 70 through 95 to 120 units, and 120 is just the distance from its
    // middle to the left and upper edges.
    gallery.addClip(named::shine.key, 3,
                    [](cairo_t* c, const Wanted& wanted) { starburst(c, {120, 120}, 70 + 25 * wanted.frame, 12, 0xffe070, wanted.frame); });
    gallery.add(named::ray.key, [](cairo_t* c, const Wanted&) {
        painted(blob("20,2 34,22 20,128 | 6,22"), down(2, 128, {{0, white}, {.3, 0xffe060}, {1, {0xff9a10, 0}}}))(c);
    });
}

void cloudsUnderFoot(cairo_t* c) {
    Figure clouds(c, Area{-20, -40, 460, 140});
    for (const auto& [x, y, size] : {std::tuple{36., 44., 1.1}, {150., 56., .9}, {258., 74., .7}, {60., 82., 1.3}, {352., 84., .5}, {196., 92., 1.1}})
        luckyCloud(clouds, {x, y}, size, 1, {0xffffff, 0xfff0d8, 0xffc8a0});
    clouds.outline({0x7a3418, .9}, 1.2);
    place(c, clouds.canvas, 3);
}

void monkeyInRing(Figure& figure) {
    ringOfBulbs(figure, {90, 68}, 76, 56, 15, 7);
    figure.stamp([](cairo_t* c) { putSketch(c, posed("WK", "cast", -1), {84, 110}, 226, 0, puppet); });
}

}  // namespace

TileLook tile();

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // std::get throws std::bad_variant_access unless the show is a LightSpec whose scene is a
    // JourneySpec. journey refers into spec, and the drawings added below keep references to its
    // fighters and announcements, so spec has to outlive the gallery. The award also takes
    // bosses.front(), so the journey needs at least one boss.
    const auto& journey = std::get<boards::JourneySpec>(std::get<boards::LightSpec>(spec.show).scene);
    Gallery all = lightGallery(spec, look());
    addLands(all, journey);
    addFighters(all, journey);
    addEffects(all);
    addBonusShow(all, journey);
    const auto fighter = [](std::string_view code) { return cheering(posed(code, "cast", 1), puppet); };
    addAward(all, {tile(), {ornament::fan(11, ornament::tongue({0xfff8c0, 0xffc830, 0xe05010})), signs::pointed}, cloudRoad,
                   fighter("WK"), fighter(journey.bosses.front().code), {peach, fireWheel, lotus, gourd},
                   {100, 100}, cloudsUnderFoot});
    return all;
}

TileLook tile() { return {"runlight_tarquessel", "Four Foes of the Monkey King", 0xc8461c, 0xffd63c, metal::gold, monkeyInRing, typeface::brush, "猴王战四妖"}; }

}  // namespace art::runlight_tarquessel
