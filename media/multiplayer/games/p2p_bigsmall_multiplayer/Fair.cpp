// A fairground at nightfall, all brass, velvet and bulbs. Two artists of its circus ride the seesaw in the middle.
#include "media/multiplayer/HostLook.h"
#include "media/parts/BeastHead.h"
#include "media/parts/Bulbs.h"
#include "media/parts/ElephantHead.h"
#include "media/parts/Horses.h"
#include "media/parts/Scenery.h"
#include "media/tables/Die.h"
#include "records/Assets.h"

namespace art::p2p_bigsmall_multiplayer {

constexpr std::uint32_t orange = 0xf0914a, blue = 0x4a6ad8, cream = 0xfff0d0, red = 0xe0402c, green = 0x4ab868, yellow = 0xffcc40;
constexpr std::uint32_t paints[] = {orange, blue, cream, red, green, yellow};

// ---- the two animals, each on 170 x 150

// They stand on tubs of velvet and brass.
static void tub(Figure& artist, double half, Colour velvet) {
    artist.add(matter::silk, facet({{85 - half * .9, 122}, {85 + half * .9, 122}, {85 + half, 147}, {85 - half, 147}}), velvet, [=](cairo_t* c) {
        for (int i = -3; i <= 3; ++i) painted(star({85 + i * half * .3, 135}, 4, 7, 2.4), 0xffd468)(c);
    });
    for (const auto& [y, share] : {std::pair{121., .94}, {147., 1.03}}) artist.add(matter::cast(metal::gold), wire({{85 - half * share, y}, {85 + half * share, y}}, 5));
}

// An impresario in tails, with cane and monocle.
static void mouse(Figure& toy) {
    tub(toy, 36, 0xb81c34);
    constexpr double u = 27;
    constexpr Colour fur = 0xb8a8d8, tails = 0x3c3488, brass = 0xffb01c;
    const Joint head({85, 62, 16}, {.turn = .14, .tilt = .04});
    Sculpture mouse;
    mouse.mass(finish::skin, 2).chain({{{106, 114, -10}, 3}, {{134, 116, -8}, 2.8}, {{148, 100, -6}, 2.4}, {{138, 84, -4}, 1.4}}, 0xf090a8);
    mouse.mass(finish::lacquer, 1).ball({72, 118, 14}, {12, 5.4, 14}, 0x241c34).ball({98, 118, 14}, {12, 5.4, 14}, 0x241c34);
    Mass& coat = mouse.mass(finish::silk, 4).ball({85, 102, 0}, {25, 22, 19}, tails).dye({85, 100, 20}, {9, 22, 12}, white, .1);
    coat.chain({{{64, 94, 2}, 7}, {{52, 104, 8}, 6}, {{49, 94, 16}, 5.4}}, tails).chain({{{106, 94, 2}, 7}, {{116, 106, 8}, 6}, {{106, 110, 18}, 5.4}}, tails);
    mouse.mass(finish::cloth, 2).ball({49, 89, 18}, 6.6, white).ball({104, 111, 22}, 6.6, white);
    mouse.mass(finish::lacquer, 0).limb({40, 122, 14}, 2, {51, 76, 22}, 2, 0x7a3014);
    Mass& gold = mouse.mass(finish::metal, 0).ball({51.6, 74, 22}, 5, brass);
    Mass& face = beastHead(mouse, {.joint = head, .size = u, .coat = fur, .mask = 0xf0e4f8, .nose = 0xf04068, .iris = 0x8a4020, .muzzle = .42, .broad = .8, .cheeks = .2, .ears = Ears::none, .eye = 1.1, .laugh = .4, .fur = finish::silk});
    for (const double side : {-1., 1.}) face.blend(3).ball({side * 1.12 * u, -.66 * u, -8}, {.78 * u, .78 * u, 5}, fur).blend(1).hollow({side * 1.12 * u, -.64 * u, 0}, {.56 * u, .56 * u, 6}, 0xff98b4);
    gold.on(head).ring({.37 * u, -.08 * u, .98 * u}, .38 * u, 1.3, brass);
    mouse.mass(finish::silk, 1).ball({77, 88, 28}, {8, 6, 4}, 0xf01c3c, .2).ball({93, 88, 28}, {8, 6, 4}, 0xf01c3c, -.2).ball({85, 88, 30}, 3.4, 0xd01030);
    const Joint hat = head.at({0, -.74 * u, 2}, {.nod = -.1, .tilt = -.1});
    mouse.mass(finish::silk, 0).on(hat).turnery(plate(0, -3, 25, 4, 2), {}, tails).turnery(facet("0,-24 18,-24 16,-2 0,-2"), {}, tails);
    mouse.mass(finish::silk, 0).on(hat).turnery(plate(0, -9, 17.4, 6, 1), {}, 0xf01c3c);
    mouse.put(toy);
}

// An old star of the ring in her gala harness.
static void elephant(Figure& toy) {
    tub(toy, 58, 0x2c3c9c);
    constexpr double u = 30;
    constexpr Colour hide = 0x6c8ce8, brass = 0xffb01c;
    const Joint head({85, 56, 20}, {.turn = -.1, .tilt = -.03});
    Sculpture elephant;
    Mass& body = elephant.mass(finish::hide, 7).ball({85, 94, -10}, {46, 36, 30}, hide);
    Mass& nails = elephant.mass(finish::horn, 0);
    for (const double side : {-1., 1.}) {
        body.limb({85 + side * 28, 92, 10}, 15, {85 + side * 31, 110, 16}, 14, hide);
        for (int nail = -1; nail <= 1; ++nail) nails.ball({85 + side * 31 + nail * 8, 119, 28. - std::abs(nail) * 3}, {3.8, 3.4, 3}, 0xfff0d0);
    }
    elephantHead(elephant, {.joint = head, .size = u, .hide = hide, .within = 0xff98b0});
    elephant.mass(finish::silk, 0).on(head).ball({0, -.56 * u, .16 * u}, {.66 * u, .62 * u, .62 * u}, 0xe01c3c);
    Mass& trim = elephant.mass(finish::metal, 0).on(head);
    for (int i = -4; i <= 4; i++) trim.ball({i * .155 * u, (-.34 + .2 * std::cos(i * .4)) * u - 4, (.84 - .016 * i * i) * u}, 2.9, brass);
    elephant.mass(finish::lacquer, 0).on(head).ball({0, -.62 * u, .76 * u}, {5.4, 6.4, 4}, 0x18d8a0);
    Mass& plumes = elephant.mass(finish::silk, 1).on(head);
    for (const double lean : {-.5, .5, 0.}) plumes.ball({std::sin(lean) * 12, -1.12 * u - std::cos(lean) * 9, 6}, {4.6, 11, 3.4}, lean == 0 ? 0xffffff : 0xffa0c0, lean);
    elephant.put(toy);
}

struct Toy {
    const char* side;
    void (*draw)(Figure&);
    Colour ring;
    Point head;
};
constexpr auto toys = [] { return std::array{Toy{"bigsmall_s", mouse, orange, {33, 8}}, Toy{"bigsmall_b", elephant, blue, {29, 0}}}; };

static void carve(cairo_t* c, void (*draw)(Figure&)) {
    Figure toy(c, Size{170, 150});
    draw(toy);
    toy.outline({0x281430, .9}, 1.6);
    place(c, toy.canvas, 2);
}

// ---- the fairground

constexpr Colour glowing = 0xffd070;

static void bigWheel(cairo_t* c, Point hub, double radius) {
    Figure wheel(c);
    for (const double side : {-1., 1.}) wheel.add(matter::cast(metal::bronze), strand({hub, hub + Point{side * radius * .6, radius * 1.35}}, 8, 12));
    for (int spoke = 0; spoke < 16; ++spoke) wheel.add(matter::cast(metal::brass), wire({hub, hub + dial(spoke * pi / 8, radius)}, 2.6));
    wheel.add(matter::forged(metal::brass, 2), ring(hub, radius + 4, radius - 4));
    wheel.add(matter::forged(metal::brass, 2), ring(hub, radius * .6 + 3, radius * .6 - 3));
    for (int cabin = 0; cabin < 8; ++cabin) {
        const Point at = hub + dial(cabin * pi / 4, radius);
        wheel.add(matter::lacquer(3), together({plate(at.x - 13, at.y + 4, 26, 16, 5), plate(at.x - 2, at.y - 8, 4, 14)}), cabin % 2 ? 0xa81c38 : 0x28408c);
        wheel.mark(plate(at.x - 10, at.y + 6, 20, 5, 2), glowing);
        wheel.add(matter::silk, facet({{at.x - 16, at.y + 4}, {at.x, at.y - 9}, {at.x + 16, at.y + 4}}), cabin % 2 ? 0xe8b860 : 0xf0e0d0);
    }
    wheel.add(matter::forged(metal::gold, 3), star(hub, 12, 17, 12));
    tint(wheel.canvas, filled({0x7a3c86, .5}));  // far behind the mouse
    place(c, wheel.canvas, 3);
    for (int lamp = 0; lamp < 40; ++lamp)
        for (const double share : {1., .6})
            if (share == 1 || lamp % 2) {
                const Point at = hub + dial(lamp * pi / 20, radius * share);
                glowSpot(c, at, 9, alpha(glowing, .7)), painted(disc(at, 2), 0xfffbe0)(c);
            }
}

static void carousel(cairo_t* c, Point foot, double half) {
    const double eaves = foot.y - half * 1.3;
    glowSpot(c, foot - Point{0, half * .6}, half * 1.5, alpha(glowing, .7));
    Figure round(c);
    round.add(matter::lacquer(4), plate(foot.x - half, foot.y - 10, 2 * half, 22, 10), 0xa01c34, painted(plate(foot.x - half, foot.y - 2, 2 * half, 4), 0xffd060));
    round.add(matter::silk, plate(foot.x - half * .3, eaves, half * .6, half * 1.16), along({foot.x - half * .3, 0}, {foot.x + half * .3, 0}, {0xffe8b0, 0xd88a4c, 0x8a3c3c}));
    constexpr Horse horses[] = {{{0xffffff, 0xe8dce0, 0x9a8898}, {0xfff0a0, 0xe8b040, 0x8a5010}}, {{0xa08090, 0x4c3444, 0x1c1018}, {0xff8a90, 0xc02848, 0x5c0c20}},
                                {{0xffe8b0, 0xe8b050, 0x8a5018}, {0xffffff, 0xe8e0f0, 0x9888a8}}};
    for (int i = 0; const double x : {-.66, .66, 0.}) {
        const double zoom = half * (i == 2 ? .0076 : .0064);
        round.add(matter::cast(metal::gold), plate(foot.x + x * half - 2, eaves, 4, half * 1.2, 2));
        rearingHorse(round, horses[i++], {{foot.x + x * half - 62 * zoom, foot.y - 8 - 122 * zoom}, zoom});
    }
    for (int stripe = 0; stripe < 9; ++stripe) {
        const auto x = [&](double at, double wide) { return foot.x + (at / 4.5 - 1) * half * wide; };
        round.add(matter::silk, facet({{x(stripe, .12), eaves - half * .6}, {x(stripe + 1, .12), eaves - half * .6}, {x(stripe + 1, 1.12), eaves}, {x(stripe, 1.12), eaves}}),
                  stripe % 2 ? 0xf8e8d0 : 0xb82038);
        round.add(matter::silk, disc({x(stripe + .5, 1.12), eaves + 2}, half * .12), stripe % 2 ? 0xb82038 : 0xe8b050);
    }
    round.add(matter::cast(metal::gold), disc({foot.x, eaves - half * .66}, 7));
    round.outline({0x1c0c1c, .8});
    place(c, round.canvas, 3);
    for (double x = -1.1; x <= 1.11; x += .2) {
        const Point at{foot.x + x * half, eaves - 4};
        glowSpot(c, at, 10, alpha(glowing, .8)), painted(disc(at, 2), 0xfffbe0)(c);
    }
}

static void bigTop(cairo_t* c, Point foot, double half) {
    const double eaves = foot.y - half * .5, top = foot.y - half * 1.35;
    Figure tent(c);
    for (int stripe = 0; stripe < 11; ++stripe) {
        const auto x = [&](double at, double wide) { return foot.x + (at / 5.5 - 1) * half * wide; };
        const Colour cloth = stripe % 2 ? 0xf0d0b8 : 0x8a1c48;
        tent.add(matter::silk, facet({{x(stripe, .94), eaves}, {x(stripe + 1, .94), eaves}, {x(stripe + 1, 1), foot.y}, {x(stripe, 1), foot.y}}), cloth * .8);
        tent.add(matter::silk, blob({{foot.x, top, corner}, {x(stripe, .42), top + half * .52}, {x(stripe, 1.08), eaves + 6, corner}, {x(stripe + 1, 1.08), eaves + 6, corner},
                                     {x(stripe + 1, .42), top + half * .52}}), cloth);
    }
    tent.add(matter::silk, blob({{foot.x - 4, foot.y, corner}, {foot.x - half * .24, foot.y, corner}, {foot.x, eaves + 8, corner}, {foot.x + half * .24, foot.y, corner}}), 0xffc860);
    tent.add(matter::cast(metal::gold), wire({{foot.x, top + 4}, {foot.x, top - 20}}, 3));
    tent.add(matter::silk, facet({{foot.x, top - 20}, {foot.x + 24, top - 13}, {foot.x, top - 6}}), 0xffd060);
    tent.outline({0x1c0c2c, .6});
    place(c, tent.canvas, 3);
    glowSpot(c, foot - Point{0, half * .2}, half * .6, alpha(glowing, .6));
}

static void fair(cairo_t* c) {
    Layer evening(c, Area{0, 0, 960, 440});
    sky(evening, {0x141048, 0x4c2880, 0xc04c80, 0xff9a68}, {{480, 400}, 0xffd898, .8}, {0xe888a0, .32, 3.6, 300});
    stars(evening, 110, 200);
    ridge(evening, {.y = 372, .height = 30, .width = 210, .crest = 0x5c2c6c, .foot = 0x2c1444});
    evening.put(c);
    bigTop(c, {96, 414}, 108), bigTop(c, {866, 414}, 118), bigTop(c, {664, 410}, 74);
    bigWheel(c, {262, 262}, 92);
    carousel(c, {480, 386}, 74);

    Figure floor(c);
    for (int plank = 0; plank < 7; ++plank) {
        const double y = 408 + plank * 30 + plank * plank * 1.4;
        floor.add(matter::lacquer(2), plate(-10, y, 980, 46, 2), Colour(0x5c2840) * (.86 + .22 * noise(plank * 4.1, 2)), [=](cairo_t* c) {
            Dice random(plank);
            for (int line = 0; line < 5; ++line) {
                const Point at{random.between(-10, 960), y + random.between(0, 46)};
                drawn(curve({at, at + Point{random.between(60, 200), random.between(-2, 2)}}), {0x2c0c1c, .25}, random.between(1, 3))(c);
            }
        });
    }
    // The ring: sand in a rim of velvet.
    const auto on = [](double turn, double share) { return Point{480 + 338 * share * std::cos(turn), 470 + 70 * share * std::sin(turn)}; };
    floor.add(matter::silk, oval({480, 470}, 338, 70), 0xb01c38, [&](cairo_t* c) {
        painted(oval({480, 470}, 338 * .88, 70 * .88), around({480, 450}, 300, {0xffe0a0, 0xd89850, 0xa86038}))(c);
        drawn(oval({480, 470}, 338 * .88, 70 * .88), 0xffd060, 4)(c);
        for (int i = 0; i < 48; ++i) painted(star(on(i * pi / 24, .94), 4, 5, 2), 0xffd060)(c);
    });
    floor.add(matter::forged(metal::gold, 4), facet("480,384 | 536,478 | 424,478"));
    floor.add(matter::silk, facet("480,402 | 520,470 | 440,470"), 0xa81c38);
    floor.add(matter::forged(metal::gold, 3), star({480, 450}, 5, 17, 7));
    floor.canvas.put(c);
    for (int i = 0; i < 48; ++i) {
        const Point at = on(i * pi / 24, 1.01);
        glowSpot(c, at, 12, alpha(glowing, .7)), painted(disc(at, 2.6), 0xfffbe0)(c);
    }

    Layer lamps(c, Area{0, 0, 960, 130});
    Figure strings(c, Area{0, 0, 960, 130});
    for (int bow = 0; bow < 4; ++bow) {
        const double x = bow * 240.;
        bulbString(strings, {{x, 4}, {x + 60, 26}, {x + 120, 33}, {x + 180, 26}, {x + 240, 4}}, 22, 5, {0xffd060, 0xff7a50, 0xfff0c0, 0x80c8ff});
    }
    shineOut(lamps, strings.canvas, 9);
    lamps.put(c);
    filled(around({480, 330}, 330, 660, {{0, {0x14082c, 0}}, {1, {0x14082c, .45}}}))(c);
}

static void plank(cairo_t* c, const Wanted& wanted) {
    Figure board(c, wanted.size);
    const auto [width, height] = wanted.size;
    board.add(matter::lacquer(3), plate(4, 10, width - 8, 22, 9), glazed(4, 44, {0xff7a80, 0xb01c38, 0x5c0820}), [width = width](cairo_t* c) {
        for (double x = 46; x < width - 30; x += 30) painted(star({x, 21}, 4, 8, 2.8), 0xffd468)(c);
    });
    board.add(matter::cast(metal::gold), together({plate(3, 9, 26, 24, 9), plate(width - 29, 9, 26, 24, 9), disc({width / 2, 21}, 12)}));
    board.outline({0x2a0c1c, .8});
    place(c, board.canvas, 2);
}

static void hero(Figure& tile) {
    constexpr double zoom = 1.5;
    tile.stamp(placed([](cairo_t* c) { carve(c, elephant); }, Point{90, 62} - Point{85, 56} * zoom, zoom));
}

GameLook tile() { return {"p2p_bigsmall_multiplayer", "Big or Small", orange, blue, metal::gold, hero, typeface::fairground, "比大小",
                          "Tài Xỉu Làm Cái", "Besar Kecil", "สูงต่ำ"}; }

static void cup(cairo_t* c, const Wanted& wanted) {
    Figure one(c, wanted.size);
    one.add(matter::lacquered, blob("24,24 | 65,8 106,24 | 120,116 | 65,126 10,116 |"), glazed(0, 140, {0xff9a7a, red, 0x8a1c14}),
            all({painted(plate(0, 32, 130, 8), yellow), painted(plate(0, 100, 130, 8), blue)}));
    one.add(matter::lacquer(3), star({65, 70}, 5, 24, 11), yellow);
    one.outline({0x3a1010, .9});
    place(c, one.canvas, 2);
}

static void topHat(cairo_t* c, const Wanted& wanted) {
    Figure hat(c, wanted.size);
    hat.add(matter::lacquered, oval({26, 40}, 23, 7), 0x2c3a8a);
    hat.add(matter::lacquered, blob("13,8 | 26,4 39,8 | 36,24 37,39 | 26,43 15,39 | 16,24"), 0x3a50b8);
    hat.add(matter::lacquer(2), blob("15,28 26,31 37,28 | 37,36 | 26,39 15,36 |"), red);
    hat.add(matter::lacquer(1.5), star({26, 20}, 5, 8, 3.6), yellow);
    hat.outline({0x10143a, .9});
    place(c, hat.canvas, 1.5);
}

void dress(HostLook& look) {
    look.scene = fair;
    look.glass = {0xa8b8f8, 0x2c3c8c, 0x141c48};
    look.more = [](Gallery& gallery) {
        for (const auto& [side, draw, ring, head] : toys()) {
            gallery.addButton(side, [draw = draw](cairo_t* c, const Wanted&, bool pressed) {
                if (pressed) cairo_translate(c, 0, 9), cairo_scale(c, 1, .94);
                carve(c, draw);
            });
            gallery.add(std::string("bet/") + side, [=](cairo_t* c, const Wanted&) {
                painted(disc({28, 28}, 25), ring, placed([=](cairo_t* c) { carve(c, draw); }, {-head.x * .5, -head.y * .5}, .5))(c);
                drawn(disc({28, 28}, 25), cream, 3)(c);
            });
        }
        gallery.add("plank", plank);
        gallery.add("cup", cup);
        gallery.add("banker", topHat);
        for (int face = 1; face <= 6; ++face)
            gallery.add(numbered("die/#", face),
                        [face](cairo_t* c, const Wanted&) { die(c, {33, 33}, 29, face,
                                                                {.hue = {0xffffff, 0xf8ecd0, 0xb89868}, .pip = 0x2c3c8c, .luckyPip = 0xd83020}, .3 * face); });
    };
    look.words = {{"place_bet", {"Choose a stake, then the mouse or the elephant", "先选注额，再点老鼠或大象", "Chọn mức cược, rồi chuột hoặc voi",
                                 "Pilih taruhan, lalu tikus atau gajah", "เลือกเดิมพัน แล้วแตะหนูหรือช้าง"}},
                  {"bigsmall_s", {"SMALL 4 – 10", "小 4 – 10", "XỈU 4 – 10", "KECIL 4 – 10", "ต่ำ 4 – 10"}},
                  {"bigsmall_b", {"BIG 11 – 17", "大 11 – 17", "TÀI 11 – 17", "BESAR 11 – 17", "สูง 11 – 17"}},
                  {"triple", {"Triple: the bank wins", "围骰：庄家赢", "Bộ ba: nhà cái thắng", "Kembar tiga: bandar menang", "ตอง: เจ้ามือชนะ"}},
                  {"rules",
                   {"The bank goes round the table, hand by hand. The others bet one to five stakes, and three dice are thrown for all.\n"
                    "The mouse wins with a total of 4 to 10, the elephant with 11 to 17. Each bet wins or loses its own amount against the banker. Three dice alike win for him, whatever their total.\n"
                    "You can bet what you have at the table, and your share of what the banker has; one stake is always allowed. Whoever lets the time run out bets one stake on the mouse.",
                    "每局轮流坐庄。其余玩家下一至五倍底注，然后为所有人掷三颗骰子。\n"
                    "总点数4至10为小，老鼠赢；11至17为大，大象赢。每注与庄家一比一输赢。三颗相同则不论点数，庄家通吃。\n"
                    "投注不超过您桌上的金额，也不超过庄家金额中您的一份；一倍底注总是可以下。超时者自动押小一倍底注。",
                    "Người chơi lần lượt làm cái, mỗi ván một người. Những người khác cược một đến năm mức, rồi ba xúc xắc được gieo cho tất cả.\n"
                    "Chuột thắng với tổng 4 đến 10, voi thắng với 11 đến 17. Mỗi cược thắng hoặc thua đúng số tiền của nó với nhà cái. Ba mặt giống nhau thì nhà cái thắng, bất kể tổng.\n"
                    "Bạn được cược số tiền mình có trên bàn và phần của bạn trong số tiền nhà cái; luôn được cược một mức. Ai hết giờ sẽ cược một mức vào chuột.",
                    "Bandar berganti setiap ronde. Pemain lain memasang satu sampai lima taruhan, lalu tiga dadu dilempar untuk semua.\n"
                    "Tikus menang dengan jumlah 4 sampai 10, gajah dengan 11 sampai 17. Tiap taruhan menang atau kalah sebesar nilainya melawan bandar. Tiga dadu kembar dimenangkan bandar, berapa pun jumlahnya.\n"
                    "Anda boleh memasang uang Anda di meja dan bagian Anda dari uang bandar; satu taruhan selalu boleh. Yang kehabisan waktu memasang satu taruhan pada tikus.",
                    "ผู้เล่นผลัดกันเป็นเจ้ามือตาละคน คนอื่นวางหนึ่งถึงห้าเท่าของเดิมพัน แล้วทอยลูกเต๋าสามลูกให้ทุกคน\n"
                    "หนูชนะเมื่อแต้มรวม 4 ถึง 10 ช้างชนะเมื่อ 11 ถึง 17 ได้เสียกับเจ้ามือเท่าที่วาง ออกตองเจ้ามือชนะไม่ว่าแต้มเท่าไร\n"
                    "วางได้ไม่เกินเงินที่มีบนโต๊ะ และไม่เกินส่วนของคุณในเงินของเจ้ามือ วางหนึ่งเท่าได้เสมอ ผู้ที่หมดเวลาจะวางหนึ่งเท่าที่หนู"}}};
}

}  // namespace art::p2p_bigsmall_multiplayer
