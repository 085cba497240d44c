// Six horses in bright silks, and the board on which players bet on them.
#include "media/boards/games/race_horse/Parts.h"
#include "media/paint/Noise.h"

namespace art::race_horse {

static void box(cairo_t* c, const TrackLook& look, const boards::Box& box) {
    boxGround(c, box, look.race.table, {0x7ad880, 0x22843c, 0x0a3c1c});
    // Each number has the silks of its jockey behind it: stripes, dots or stars.
    for (const int side : {0, 1}) {
        // Taking '0' away turns the digit into its number, so this holds for racers of one digit.
        // The id "25" gives 2 for the left half and 5 for the right.
        const int racer = (side ? box.id.back() : box.id.front()) - '0';
        const Hue& silk = silksOf(racer);
        const Area half{side ? 51. : 6., 5, 44, 76};
        painted(plate(half, side ? 3 : 9), down(half.y, half.y + half.h, {{0, mix(silk.light, silk.body, .4)}, {1, silk.deep}}), [&](cairo_t* c) {
            // The ten steps serve all three patterns. Dots and stars fill three rows of three, and
            // the tenth, i = 9, begins a fourth row at the left, 62 units below the top of the
            // half. For stripes, i moves the stripe 13 units to the right.
            for (int i = 0; i < 10; ++i) {
                const Point at{half.x + 8 + 14. * (i % 3), half.y + 8 + 18. * (i / 3)};
                // The remainder by 3 picks the pattern: 3 and 6 get dots, 1 and 4 stripes, 2 and 5
                // stars. A stripe's foot lies 40 units to the right of its head, so the first ones
                // start left of the half to reach its lower corner.
                if (racer % 3 == 0) painted(disc(at, 4.4), {0xffffff, .6})(c);
                else if (racer % 3 == 1) painted(facet({{half.x + 13. * i - 50, half.y}, {half.x + 13. * i - 44, half.y},
                    {half.x + 13. * i - 4, half.y + half.h}, {half.x + 13. * i - 10, half.y + half.h}}), {0xffffff, .5})(c);
                else painted(star(at, 5, 6.4, 2.8), {0xffffff, .6})(c);
            }
        })(c);
    }
    // The numbers come after both halves, so that no stripe or star runs across them.
    numberCloth(c, box.id.front() - '0', {11, 16, 39, 52});
    numberCloth(c, box.id.back() - '0', {52, 16, 39, 52});
}

static void outOfTheGate(Figure& figure) {
    figure.add(matter::lacquer(2), together({plate(8, 14, 8, 112, 2), plate(54, 8, 8, 100, 2)}), white);
    figure.add(matter::lacquer(3), facet("4,10 70,2 70,20 4,28"), 0xf0342c);
    // Racer 2 is stamped first and smaller, so racer 1 covers it where they meet and seems nearer.
    for (const int racer : {2, 1})
        figure.stamp([racer](cairo_t* c) {
            // The phase depends on the racer, .07 for 1 and .24 for 2, so the two horses are not
            // in step.
            putSketch(c, [&](Figure& one) { racehorse(one, racer, Gait::rushing, racer * .17 - .1); },
                      racer == 2 ? Point{108, 65} : Point{84, 92}, racer == 2 ? 126 : 156, -.1, {190, 140});
        });
}

TileLook tile() { return {"race_horse", "Six at the Gate", 0x3fa648, 0xf0342c, metal::gold, outOfTheGate, typeface::sport, "六骏争先"}; }

Gallery gallery(const boards::BoardSpec& spec, std::size_t) {
    // This is built on the first call and kept until the program ends. The parade reads it after
    // this function has returned, and needs no capture for that.
    static const TrackLook look{
        {{"race_horse", 0x3fa648, 0x17592a, 0xffe14a, &metal::gold, {}, {}, typeface::sport}, tile(), outOfFocus(course),
         {"Every box is a pair of horses. It wins when they come first and second, in either order.", "每格是两匹马；它们跑出前两名即中奖，不分先后。",
          "Mỗi ô là một cặp ngựa. Ô thắng khi cặp đó về nhất và nhì, không kể thứ tự.",
          "Tiap kotak adalah sepasang kuda. Menang bila keduanya finis pertama dan kedua, urutan bebas.",
          "แต่ละช่อง คือม้าหนึ่งคู่ ชนะเมื่อ เข้าที่หนึ่งและที่สอง ลำดับใดก็ได้"},
         {Texts{"A horse falls, and the win is multiplied by 2, 3 or 5.", "有马失蹄，奖金乘以2、3或5。", "Một con ngựa ngã, tiền thắng nhân 2, 3 hoặc 5.",
                "Seekor kuda jatuh, dan kemenangan dikali 2, 3, atau 5.", "ม้าล้มหนึ่งตัว เงินรางวัล คูณ 2, 3 หรือ 5"},
          {"A horse turns to gold. Its pairs with the first and with the second win too.", "一匹马变成金马，它与冠军、亚军的组合也中奖。",
           "Một con ngựa hóa vàng. Cặp của nó với ngựa nhất và ngựa nhì cũng thắng.",
           "Seekor kuda menjadi emas. Pasangannya dengan juara satu dan dua ikut menang.",
           "ม้าตัวหนึ่ง กลายเป็นทอง คู่ของมัน กับที่หนึ่งและที่สอง ชนะด้วย"},
          {"The joker runs along. Every pair with the first horse wins.", "百搭马加入比赛，含冠军马的组合全部中奖。", "Joker chạy cùng. Mọi cặp có ngựa về nhất đều thắng.",
           "Joker ikut berlari. Semua pasangan dengan kuda pertama menang.", "โจ๊กเกอร์ร่วมวิ่ง ทุกคู่ ที่มีม้าที่หนึ่ง ชนะ"}}},
        racehorse, heads, course, paddock, rail, finishArch, startingGate, box, flyingTurf, {}, longShadow};
    Gallery all = trackGallery(spec, look);
    addTrackAward(all, look, {ornament::fan(17, ornament::fold({hue::red, {white, 0xfff4ec, 0xd0a8a0}}, matter::silk, 0xffd860)), signs::arched});
    all.add("parade", [](cairo_t* c, const Wanted&) {
        painted(plate(0, 92, 960, 38), down(92, 130, {0xffe8b0, 0xe4b468, 0xb07c3c}), [](cairo_t* c) {
            // The fixed seed gives the same sand each time the picture is drawn.
            SeededRandom random(3);
            for (int i = 0; i < 400; ++i)  // raked sand with the prints of hooves
                painted(oval({random.between(0, 960), random.between(97, 130)}, random.between(2, 16), random.between(.5, 1.3)),
                    i % 3 ? Colour{0x6c4418, .25} : Colour{0xfff4d0, .5})(c);
            // The shadows lie on the sand before any horse is drawn. They take the same phase,
            // racer * .37, as the horses below, so change both together or the legs no longer
            // match their shadows.
            for (int racer = 1; racer <= 6; ++racer)
                placed([racer](cairo_t* c) { longShadow(c, racer * .37); }, {158. * racer - 161, 107}, .76)(c);
            painted(plate(0, 92, 960, 3), {0xffffff, .8})(c);
        })(c);
        // The horses stand 158 units apart, from 84 for racer 1 to 874 for racer 6, which leaves
        // about the same room at both ends of the 960.
        for (int racer = 1; racer <= 6; ++racer) putRacer(c, look, racer, {158. * racer - 74, 66}, 160, racer * .37);
    });
    return all;
}

}  // namespace art::race_horse
