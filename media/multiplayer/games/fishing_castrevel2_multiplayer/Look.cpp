/*
 * Connects the drawings of this game to the look that players see. `dress` hands over the hall as
 * the scene, a callback that fills a gallery with swimmers, guns and lights, and the texts in five
 * languages. The swimmers become clips: each frame turns its number into a phase and calls the
 * drawing function from the table. `tile` describes the game's entry, whose picture reuses some of
 * the same drawings as stills.
 */
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Scene.h"
#include "media/multiplayer/games/fishing_castrevel2_multiplayer/Swimmers.h"
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Water.h"
#include "records/multiplayer/Fishing.h"

namespace art::fishing_castrevel2_multiplayer {

// The name leads to the picture's key through `fishPicture`, so it has to match the name in the
// records. A new swimmer needs a function that takes a figure and a phase.
constexpr std::pair<std::string_view, void (*)(Figure&, double phase)> swimmers[] = {
    {"minnow", minnow}, {"veiltail", veiltail},   {"puffer", puffer}, {"seahorse", seahorse}, {"squid", squid},
    {"jellyfish", jellyfish}, {"eel", eel},       {"swordfish", swordfish}, {"ray", ray},     {"angler", angler},
    {"nautilus", nautilus},   {"crab", crab},     {"shark", shark},   {"narwhal", narwhal},   {"dragonturtle", dragonturtle}};
// Serves both as the length of a clip and as the divisor of the phase. Phases run 0, 1/12 and so
// on to 11/12; 1 is left out because it would show the pose of 0 twice.
constexpr int frames = 12;

static void addSwimmers(Gallery& gallery) {
    // `draw` is copied into the lambda by name, since the drawing may be asked for long after this
    // loop has ended.
    for (const auto& [name, draw] : swimmers)
        gallery.addClip(multiplayer::fishing::fishPicture(name), frames, [draw = draw](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            draw(figure, double(wanted.frame) / frames);
            figure.outline({0x06103a, .95});
            figure.canvas.put(c);
        });
}

// The shark with the crown, caught in a net.
static void nettedKing(Figure& figure) {
    // Draws a whole figure, small and turned, with its middle at `at`. Cairo applies the last
    // transformation to the points first: the picture is centred on the origin, then scaled,
    // turned and moved. The shark, 236 by 118, becomes about 127 by 64 around (90, 60). A negative
    // `turn` is anticlockwise, so its head points up. Save and restore keep all this from the next
    // stamp.
    const auto stamp = [&](void (*draw)(Figure&), Size size, Point at, double scale, double turn) {
        figure.stamp([=](cairo_t* c) {
            cairo_save(c);
            cairo_translate(c, at.x, at.y);
            cairo_rotate(c, turn);
            cairo_scale(c, scale, scale);
            cairo_translate(c, -size.w / 2, -size.h / 2);
            Figure one(c, size);
            draw(one);
            one.outline({0x06103a, .95});
            one.canvas.put(c);
            cairo_restore(c);
        });
    };
    stamp([](Figure& king) { shark(king, .2); }, {236, 118}, {90, 60}, .54, -.46);
    // The net has to follow the shark, as a later stamp lies on top.
    stamp(castNet, {128, 128}, {68, 70}, .52, .3);
    stamp([](Figure& gun) { cannonBarrel(gun, 2); }, {150, 90}, {36, 106}, .6, -.7);
    for (const Point& at : {Point{132, 92}, {118, 106}, {44, 26}}) bubble(figure, at, 5);
}

TileLook tile() { return {"fishing_castrevel2_multiplayer", "Sunken Castle Fishing", 0x0a7a6e, 0xffc63a, metal::gold, nettedKing,
                          typeface::history, "沉城捕鱼", "Bắn Cá Lâu Đài Chìm", "Tembak Ikan Istana Karam", "ยิงปลา ปราสาทใต้น้ำ"}; }

void dress(MultiplayerLook& look) {
    look.scene = hall;
    look.more = [](Gallery& gallery) { addSwimmers(gallery), addGuns(gallery), addLights(gallery); };
    look.words["tap_to_shoot"] = {"Tap the water to shoot", "点击水面开炮", "Chạm mặt nước để bắn", "Ketuk air untuk menembak", "แตะผิวน้ำเพื่อยิง"};
    // The order is English, Chinese, Vietnamese, Indonesian, Thai, as in the entry above.
    // Neighbouring strings join into one text, and only a comma starts the next language. The
    // figures, one to ten stakes and 96 %, are plain words here, so a change to the game's numbers
    // has to be made in each text.
    look.words["rules"] = {
        "Tap the water to shoot, or hold your finger there to go on. + and − choose what a shot costs, from one to ten stakes.\n"
        "A shot bounces off the walls until it hits a fish, and costs nothing before that. It may catch the fish, which then pays its multiple of the shot: "
        "the higher the multiple, the rarer the catch. All kinds give back the same in the long run, 96 %.\n"
        "A fish belongs to whoever catches it. Shots at a fish that another has just caught cost nothing; nor do those that are still in the water when you leave.",
        "点击水面即可开炮，按住可连续射击。用＋和－选择每炮费用，一至十倍底注。\n"
        "炮弹碰壁反弹，直到击中鱼为止，击中之前不收费。击中后有机会捕获，捕获即按该鱼倍数乘以炮费派彩：倍数越高，越难捕获。各种鱼的长期返还率相同，均为96%。\n"
        "鱼归捕获者所有。鱼刚被他人捕获时，打向它的炮弹不收费；离桌时仍在水中的炮弹也不收费。",
        "Chạm mặt nước để bắn, giữ ngón tay để bắn liên tục. Dùng + và − để chọn giá mỗi phát, từ một đến mười mức cược.\n"
        "Đạn nảy vào tường cho đến khi trúng cá, và trước đó không mất tiền. Khi trúng, cá có thể bị bắt và trả theo hệ số nhân với giá phát bắn: "
        "hệ số càng cao càng khó bắt. Về lâu dài mọi loài đều hoàn trả như nhau, 96%.\n"
        "Cá thuộc về người bắt được. Đạn bắn vào con cá vừa bị người khác bắt không mất tiền; đạn còn trong nước khi bạn rời bàn cũng vậy.",
        "Ketuk air untuk menembak, tahan jari untuk terus menembak. Gunakan + dan − untuk memilih harga tembakan, satu sampai sepuluh taruhan.\n"
        "Peluru memantul di dinding sampai mengenai ikan, dan sebelum itu tidak dibayar. Ikan yang kena mungkin tertangkap dan membayar kelipatannya dari harga tembakan: "
        "makin tinggi kelipatannya, makin jarang tertangkap. Dalam jangka panjang semua jenis mengembalikan sama banyak, 96%.\n"
        "Ikan menjadi milik penangkapnya. Tembakan ke ikan yang baru saja ditangkap orang lain tidak dibayar; begitu pula yang masih di air saat Anda pergi.",
        "แตะผิวน้ำเพื่อยิง กดค้างเพื่อยิงต่อเนื่อง ใช้ + และ − เลือกราคาต่อนัด ตั้งแต่หนึ่งถึงสิบเท่าของเดิมพัน\n"
        "กระสุนจะกระดอนจากผนังจนกว่าจะโดนปลา และยังไม่คิดเงินก่อนโดน เมื่อโดนแล้วอาจจับปลาได้ ปลาจะจ่ายตามตัวคูณของราคานัดนั้น ตัวคูณยิ่งสูงยิ่งจับยาก ในระยะยาวปลาทุกชนิดคืนเท่ากันที่ 96%\n"
        "ปลาเป็นของผู้ที่จับได้ นัดที่ยิงโดนปลาซึ่งเพิ่งถูกคนอื่นจับไม่คิดเงิน และนัดที่ยังอยู่ในน้ำตอนคุณออกจากโต๊ะก็ไม่คิดเงิน"};
}

}  // namespace art::fishing_castrevel2_multiplayer
