#include "media/lobby/heroes/Beast.h"
#include "media/lobby/heroes/heroes.h"
#include "media/lobby/places/Motifs.h"
#include "media/parts/Cloth.h"

namespace art::greeter {

namespace rabbit {

constexpr Hue coat{0xffffff, 0xf4f0fc, 0xa8a4d8}, inner{0xffe0e4, 0xffa4b8, 0xc86a90}, robe{0xffa884, 0xdc3442, 0x6a0c30},
    gold{0xfff4b0, 0xffc030, 0x9a5a10}, night{0x9ab8ff, 0x2c48b8, 0x121a5c};

void ears(Figure& p) {
    p.add(matter::fur, blob("-44,-306 | -76,-352 -88,-404 -76,-434 -52,-424 -26,-370 | -12,-314 |"), lit({-66, -390}, 70, coat));
    p.add(matter::fur, blob("-42,-318 | -66,-360 -76,-402 -70,-418 -54,-404 -36,-362 | -26,-320 |"), lit({-60, -380}, 50, inner));
    p.add(matter::fur, blob("2,-314 | 8,-366 26,-406 52,-418 70,-400 60,-362 | 32,-304 |"), lit({26, -384}, 60, coat));
    p.add(matter::fur, blob("12,-318 | 18,-364 34,-394 50,-398 50,-366 | 26,-314 |"), lit({30, -366}, 44, inner));
    p.add(matter::fur, blob("34,-412 | 62,-424 92,-400 98,-360 88,-344 | 72,-362 58,-384 |"), lit({66, -406}, 44, coat));  // its tip hangs
}

void gown(Figure& p) {
    for (const auto& [x, y] : {std::pair{-58., -8.}, {24., -3.}})
        p.add(matter::silk, moved(blob("-26,-4 | -10,-16 18,-14 40,0 | 38,10 -24,10 |"), {x, y}), across({x - 20, y - 14}, {x + 30, y + 10}, night));
    p.add(matter::silk, blob("-30,-140 | -50,-60 -58,-14 | -20,-8 20,-12 40,-10 | 34,-70 | 16,-140 |"),
          across({-40, -140}, {40, 0}, {0xffffff, 0xf0e8dc, 0x9a8cb4}),
          folds({-8, -260}, .5, 280, 7, {0x8a7cac, .6}, {0xffffff, .5}));
    const auto clouds = [](const Line& places) {
        return Drawing([places](cairo_t* c) { for (const Point at : places) motif::cloudCurls(at, 19, {0xffd870, .95})(c); });
    };
    // Its wings part over the leg that steps forward.
    const Line left{"-54,-140 | -74,-88 -104,-36 -112,-12 | -84,-4 -48,-12 | -34,-70 -10,-140 |"},
          right{"-12,-140 | 18,-92 34,-44 40,-10 | 66,-6 84,-18 | 62,-80 34,-140 |"};
    p.add(matter::silk, blob(left), across({-90, -140}, {0, -10}, robe),
          all({folds({-30, -240}, .6, 260, 8, alpha(robe.deep, .7), alpha(robe.light, .45)), clouds("-78,-44 -58,-92")}));
    p.add(matter::silk, blob(right), across({0, -140}, {80, -10}, robe),
          all({folds({4, -240}, .6, 260, 8, alpha(robe.deep, .7), alpha(robe.light, .45)), clouds("44,-60")}));
    p.add(matter::silk, strand("-112,-14 -82,-5 -48,-14 -34,-72 -14,-132", 9, 7), gold.body);
    p.add(matter::silk, strand("84,-20 66,-8 40,-12 32,-50 -8,-132", 9, 7), gold.body);
    p.add(matter::silk, blob("-34,-218 | -64,-204 -66,-168 | -54,-128 36,-128 | 46,-166 48,-202 | 20,-218 |"), across({-60, -216}, {50, -130}, robe),
          folds({-8, -300}, .7, 190, 7, alpha(robe.deep, .5), alpha(robe.light, .35)));
    p.add(matter::silk, facet("-26,-218 12,-218 -8,-176"), 0xf6f0ff);
    p.add(matter::silk, strand("20,-222 2,-186 -30,-146", 14, 13), gold.body);
    p.add(matter::silk, strand("-34,-222 -14,-184 14,-146", 14, 13), gold.light);
    p.add(matter::silk, blob("-58,-152 | -10,-142 40,-152 | 42,-122 | -10,-112 -60,-122 |"), across({0, -152}, {0, -112}, night),
          drawn(curve("-60,-134 -10,-125 42,-134"), {0xffd870, .9}, 3));
    ribbon(p, {{-22, -122}, {-34, -86}, {-24, -46}}, 15, night.body);
    p.add(matter::porcelain, ring({-20, -126}, 12, 5), across({-30, -138}, {-8, -114}, {0xe0fff0, 0x6ad8a8, 0x1c7a5a}));
}

// A sleeve hangs wide from the wrist; the paw closes around the pestle.
void sleevedPaw(Figure& p, const Line& sleeve, const Line& hem, Point paw) {
    const Point wrist = hem[1];
    p.add(matter::fur, strand({wrist - Point{14, 0}, paw}, 26, 22), coat.body);
    p.add(matter::silk, blob(sleeve), across(sleeve.front(), hem.back(), robe),
          dab(between(sleeve.front(), hem.back(), .6), 30, 9, alpha(robe.deep, .45), .3));
    p.add(matter::silk, strand(hem, 9, 9), gold.body);
    p.add(matter::fur, oval(paw, 19, 16), lit(paw - Point{5, 5}, 22, coat));
    for (const double y : {-6., 1., 8.}) p.mark(drawn(curve({paw + Point{4, y}, paw + Point{16, y + 1}}), {0x7c78b4, .8}, 1.8));
}

void mortar(Figure& p) {
    constexpr Hue stone{0xe4ecff, 0x8c9ac8, 0x343e78};
    p.lamp({76, -80}, 84, {0xffe8a0, .8});
    p.add(matter::stone, blob("14,-62 | 22,-28 40,-4 | 76,4 112,-4 | 130,-28 138,-62 |"), across({20, -62}, {130, 0}, stone), all({
              drawn(curve("18,-40 76,-28 134,-40"), stone.deep, 2.5), drawn(curve("28,-18 76,-8 124,-18"), stone.deep, 2.5), [](cairo_t* c) {
        for (const Point at : Line{"38,-25 64,-19 90,-19 116,-25"}) motif::cloudCurls(at, 12, {0x343e78, .9})(c);
    }}));
    p.add(matter::stone, oval({76, -62}, 66, 17), across({14, -76}, {130, -48}, stone));
    p.mark(oval({76, -62}, 52, 11), down(-74, -50, {0x2a2c5c, 0x5a5c94}));
    p.add(matter::wax, blob("34,-60 46,-72 76,-76 108,-72 120,-60 76,-50"), lit({66, -68}, 46, {0xffffff, 0xfff0d0, 0xd8a868}));
}

void pestle(Figure& p) {
    constexpr Hue wood{0xffe0a8, 0xc8803c, 0x5a2c10};
    const Shape pole = together({strand("79,-66 84,-120 88,-150", 30, 15), strand("88,-150 94,-226", 15, 15),
          strand("94,-226 99,-270 103,-318", 15, 28), disc({103, -318}, 14)});
    p.add(matter::wood, pole, across({76, -200}, {108, -192}, wood));
    for (const auto& [x, y, w] : {std::tuple{85., -126., 13.}, {97.5, -256., 13.}}) p.add(matter::cast(metal::gold),
          wire({{x - w, y - 2}, {x + w, y + 2}}, 7));
}

void face(Figure& p) {
    Clay(p).mass(blob("-8,-326 32,-312 48,-276 38,-240 -8,-218 -54,-240 -64,-276 -48,-312"), .8).mass(oval({-34, -244}, 28, 22),
          .7).mass(oval({20, -244}, 28, 22), .7)
        .finish(matter::fur, all({filled(lit({-14, -276}, 70, coat)), dab({-40, -246}, 12, 7, {0xff8aa8, .4}), dab({28, -246}, 12, 7, {0xff8aa8, .4})}));
    for (const auto& [tip, width] : {std::pair{Point{-24, -334}, 9.}, {{14, -336}, 9.}, {{-6, -342}, 11.}}) p.add(matter::fur,
          leaf({-6, -304}, tip, width), lit(tip, 40, coat));
    merryEye(p, {.at = {-29, -275}, .size = 14.5, .iris = 0x9a4468, .lid = mix(coat.body, coat.deep, .3), .gaze = {.22, .04}, .hooded = .14, .lean = -.1});
    merryEye(p, {.at = {17, -275}, .size = 14.5, .iris = 0x9a4468, .lid = mix(coat.body, coat.deep, .3), .gaze = {.22, .04}, .hooded = .14, .lean = .1});
    for (const Line& brow : {Line{"-46,-298 -34,-306 -18,-300"}, {"4,-300 20,-306 32,-298"}}) p.mark(drawn(curve(brow), {0x7c78b4, .9}, 3));
    p.add(matter::petal, blob("-14,-254 | -6,-258 2,-254 | -6,-245"), 0xf06a8c);
    p.mark(drawn(curve("-34,-243 -24,-233 -6,-239 | 12,-233 22,-243"), 0x5a3060, 3));
    p.mark(drawn(curve("-6,-246 -6,-240"), 0x5a3060, 2.4));
    for (const double side : {-1., 1.})
        for (const double y : {-4., 4.}) p.mark(drawn(curve({{-6 + side * 26, -246 + y * .5}, {-6 + side * 62, -250 + y * 2}}), {0xffffff, .8}, 1.4));
}

}  // namespace rabbit

// It pounds the moon's rice in a mortar.
void moonRabbit(Figure& p) {
    constexpr Point nape{-8, -222};
    const auto inHead = [&](void (&draw)(Figure&)) {  // smaller than its ears and whiskers are laid out
        cairo_matrix_t body, head;
        cairo_get_matrix(p.canvas, &body);
        head = body;
        cairo_matrix_translate(&head, nape.x, nape.y);
        cairo_matrix_scale(&head, .9, .9);
        cairo_matrix_translate(&head, -nape.x, -nape.y);
        p.canvas.measure(head);
        draw(p);
        p.canvas.measure(body);
    };
    inHead(rabbit::ears);
    rabbit::gown(p);
    rabbit::mortar(p);
    rabbit::pestle(p);
    rabbit::sleevedPaw(p, "20,-212 46,-210 60,-206 | 70,-228 | 91,-208 104,-176 | 84,-150 52,-146 24,-160 12,-188", "70,-228 91,-208 104,-176", {95, -238});
    rabbit::sleevedPaw(p, "-50,-214 -24,-196 -2,-172 46,-172 | 51,-142 40,-108 | 4,-102 -38,-106 -66,-130 -75,-172 -70,-202",
          "46,-172 51,-142 40,-108", {88, -158});
    inHead(rabbit::face);
    for (int i = 0; i < 10; ++i) {
        const Point at{76 + std::sin(i * 2.4) * (20 + i * 4.), -92 - i * 11.};
        p.lamp(at, 8, {0xffe08a, .7});
        p.mark(star(at, 4, 3 + i % 4 * 1.6, 1.2, i), 0xfffbe0);
    }
}

}  // namespace art::greeter
