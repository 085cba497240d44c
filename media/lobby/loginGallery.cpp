// The pictures that are shipped with the client: for login, waiting and pop-ups, and for the controls of every screen.
#include "media/lobby/brandGallery.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/Frames.h"
#include "media/lobby/Languages.h"
#include "media/lobby/marks/WordMark.h"
#include "records/skins/BrandSkins.h"

namespace art {

namespace {

// Rows may share a painter, and `addLogin` hands them all to `addBrandPictures`. Look closely at
// the last two: "annouceBar" and "anouceBar" differ by one letter but have different painters.
constexpr BrandPicture loginPieces[] = {{"loginBox", loginBoard},
                                        {"loginBoxtrennic", loginBoard},
                                        {"popupBg", popupFrame},
                                        {"common/popupBg2", popupFrame},
                                        {"login/loginBoard", panelBoard},
                                        {"login/line", rowLine},
                                        {"LoginPage/line", rowLine},
                                        {"Setting/settingBg", popupFrame},
                                        {"login/languageSelectBoard", pickerBoard},
                                        {"login/languageFrame", pickerRow},
                                        {"login/languageSelectFrame", chosenRow},
                                        {"login/gameIconAdjustBar", scrollThumb},
                                        {"LoadingPage/loadingBoard", loadingBoard},
                                        {"LoadingPage/loadingFrame", progressTrack},
                                        {"loadingBarBg", progressTrack},
                                        {"LoadingPage/loadingBar", progressFill},
                                        {"loadingBar", progressFill},
                                        {"annouceBar", loadingPlate},
                                        {"anouceBar", fadingBar}};

// Prepares the login's background for the strip with a text that the client shows while the player waits. Three tenths
// of the background are visible through the strip, so the background is made darker there. The part that the login's
// board usually hides is replaced by a blurred reflection of the parts on both sides, so that the strip looks even.
void calmUnderStrip(Layer& picture, const WaitSkin& waiting, const LoginSkin& login, Colour dark) {
    // The replaced part starts this far inside the login board's left and right sides, so it is 28
    // narrower than the board.
    constexpr double edge = 14;
    const auto& [x, y, width, height] = waiting.boardAt;
    // The shade has a layer of its own because the blur must soften the shade and not the picture.
    Layer shade = picture.blank();
    // The plate is 4 larger than the strip on each side and is then blurred, so the darkening
    // fades out around the strip instead of ending in a hard line.
    painted(plate(Area{x, y, width, height}.grown(4), 24), alpha(dark, .14))(shade);
    blur(shade, 6);
    shade.put(picture);
    const Area hidden{login.boxAt.x + edge, y + 2, login.boxAt.width - 2 * edge, height - 4};
    const double middle = hidden.x + hidden.w / 2;
    Layer ends = picture.blank();
    // The first round reflects the picture around the left end of the hidden part, the second
    // around its right end; each fills one half.
    for (const double from : {hidden.x, hidden.x + hidden.w}) {
        // How much the visible piece beside the board must be stretched to fill half of the hidden
        // part. With `x` 100, `hidden.x` 200 and `hidden.w` 400 it is 200 / 100 = 2. This needs
        // `hidden.x` to be greater than `x`. The right half uses the same factor, which fits when
        // the strip and the board share a middle.
        const double stretch = hidden.w / 2 / (hidden.x - x);
        // Each half reaches 40 past its outer end, and 40 above and below, so that the later blur
        // finds painted pixels there and the edges don't turn pale.
        const double left = from < middle ? from - 40 : middle;
        clipped(plate(left, y - 40, hidden.w / 2 + 40, height + 80), [&](cairo_t* c) {
            // These three calls mirror and stretch around the line at `from`, which itself stays
            // in place. With `from` 200 and a stretch of 2, what was at 150 lands at 300.
            cairo_translate(c, from, 0);
            cairo_scale(c, -stretch, 1);
            cairo_translate(c, -from, 0);
            // The picture is only read here, and the result goes to `ends`; it already holds the
            // shade, so the reflection is as dark as the strip around it.
            picture.put(c);
        })(ends);
    }
    blur(ends, 12);
    // Clipping to the hidden part cuts off the margin of 40 and the spill of the blur, so the
    // visible sides stay sharp.
    clipped(plate(hidden), [&](cairo_t* c) { ends.put(c); })(picture);
}

// The screen for which the shipped background is drawn: some brands show it behind their login, others behind the
// lobby's first page.
Scene sceneOfFirstPage(const BrandSkins* skins) {
    // The test for null comes first because the others read through `skins`; a brand without skins
    // gets the login scene.
    if (!skins || skins->roomLobby || skins->login->background.key == "bg") return Scene::login;
    return skins->stackedLobby ? Scene::home : Scene::lobby;
}

void addPlaces(Gallery& gallery, const BrandLook& brand) {
    const BrandSkins* skins = skinsOf(brand.id);
    // Only a board that is partly transparent lets the background through; for an opaque one the
    // extra painting is left out.
    const bool strip = skins && skins->wait->boardAlpha < 1;
    const std::pair<const char*, Scene> places[] = {
        {"bg", sceneOfFirstPage(skins)}, {"loginBg", Scene::login}, {"loadingBG", Scene::loading}, {"bg2", Scene::lobby}};
    // The painter holds the brand by reference, so the brand must outlive the gallery's pictures.
    // The name and scene belong to a local table, so the scene is copied.
    for (const auto& [name, scene] : places)
        gallery.add(name, [=, &brand, scene = scene](cairo_t* c, const Wanted& wanted) {
            Layer picture(c, {0, 0, wanted.size.w, wanted.size.h});
            brand.place(picture, scene);
            // Works on the finished scene, before it is put on `c`. It depends on the scene and
            // not on the name, so "bg" is treated too when it shows the login. `strip` is true
            // only if `skins` isn't null, which makes the two dereferences valid.
            if (strip && scene == Scene::login) calmUnderStrip(picture, *skins->wait, *skins->login, Colour(brand.panel) * .3);
            picture.put(c);
        });
}

// Buttons on which the client writes words.
void addLoginButtons(Gallery& gallery, const BrandLook& brand) {
    struct BareButton {
        const char* name;
        Hue hue;
        double corner;
        const char* pressed;  // the suffix that the name of the pressed picture has
    };
    constexpr Hue pale{0xffffff, 0xd4d8e6, 0x8088a4};
    // The suffix is joined to the name for the pressed picture, and its spelling varies by row:
    // "ads_next" goes with "ads_next_hover", "login/CommonBtn" with "login/CommonBtn_Down".
    constexpr BareButton buttons[] = {
        {"blueBg", hue::blue, 8, "_down"},          {"redBg", act::stop, 8, "_down"},
        {"amberBg", act::twice, 8, "_down"},        {"violetBg", act::automatic, 8, "_down"},
        {"greenRoundBtn", hue::green, 19, "_down"}, {"greyRoundBtn", hue::steel, 19, "_down"},
        {"greyBtn", hue::steel, 8, "_down"},        {"whiteBg", pale, 8, "_down"},
        {"whiteBg2", pale, 6, "_down"},             {"backBg", pale, 14, "_down"},
        {"greenCircle", hue::green, 15, "_down"},   {"fbBtn", hue::blue, 8, "_down"},
        {"fbBtn_over", hue::teal, 8, "_down"},      {"ads_close", hue::steel, 3, "_hover"},
        {"ads_next", hue::blue, 3, "_hover"},
        {"login/CommonBtn", hue::blue, 14, "_Down"}};  // back, settings and OK share one picture
    // The row is copied into the painter because the table is local to this function, while the
    // brand is only referred to.
    for (const BareButton& bare : buttons)
        gallery.addButton(
            bare.name,
            [&brand, bare](cairo_t* c, const Wanted& wanted, bool pressed) {
                bareButton(c, brand, bare.hue, pressed, bare.corner, wanted.size);
            },
            bare.pressed);
    // Has the capital suffix of "login/CommonBtn" but a painter of its own, so it can't be a row
    // of the table. The two buttons after it pass no suffix and take the default of `addButton`.
    gallery.addButton("login/Btn", [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        startButton(c, brand, pressed, wanted.size);
    }, "_Down");
    gallery.addButton("litBg", [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        litButton(c, brand, act::automaticOn, pressed, wanted.size);
    });
    gallery.addButton("playBg", [&brand](cairo_t* c, const Wanted& wanted, bool pressed) {
        playButton(c, brand, pressed, wanted.size);
    });
}

void addFields(Gallery& gallery, const BrandLook& brand) {
    struct Field {
        const char* name;
        bool focused;
        double corner;
    };
    // The list lives only as long as the loop, so each painter has to copy its field.
    for (const Field& field : {Field{"login/uidPasswordFrame", false, 13},
                               {"login/uidPasswordFrame2", true, 13},
                               {"login/typingFrame", false, 9},
                               {"login/typingFrame02", true, 9}})
        gallery.add(field.name, [&brand, field](cairo_t* c, const Wanted& wanted) {
            textField(c, brand, field.focused, field.corner, wanted.size);
        });
}

void addSeals(Gallery& gallery) {
    // The row gives the language's number, so a new language must stand where `languageSeal`
    // expects it. The columns aren't uniform: the last one has "IN" and "THAI" where the third has
    // "ID" and "TH".
    constexpr const char* names[][4] = {{"lang_english", "lang_en", "login/EN", "LoginPage/EN"},
                                        {"lang_chinese", "lang_cn", "login/CN", "LoginPage/CN"},
                                        {"lang_vietnam", "lang_vn", "login/VN", "LoginPage/VN"},
                                        {"lang_indonesia", "lang_id", "login/ID", "LoginPage/IN"},
                                        {"lang_thailand", "lang_th", "login/TH", "LoginPage/THAI"}};
    // The number rises only after all four names of a row, so "lang_vn" and "LoginPage/VN" both
    // draw seal 2.
    for (int language = 0; const auto& ofOne : names) {
        for (const char* name : ofOne)
            gallery.add(name, [language](cairo_t* c, const Wanted& wanted) { languageSeal(c, language, wanted.size); });
        language++;
    }
}

}  // namespace

// Registers painters for one brand. Since they keep references to `brand`, the caller must keep
// that object alive as long as the gallery may draw. The seals and the stripe take no brand, as
// they look alike for all.
void addLogin(Gallery& gallery, const BrandLook& brand) {
    addBrandPictures(gallery, brand, loginPieces);
    addPlaces(gallery, brand);
    addLoginButtons(gallery, brand);
    addFields(gallery, brand);
    addSeals(gallery);
    gallery.add("loadingBarPattern", [](cairo_t* c, const Wanted& wanted) { progressStripe(c, wanted.size); });
    gallery.addClip("logo_", shimmerFrames,
                    [&brand](cairo_t* c, const Wanted& wanted) { wordMark(c, brand, wanted.size, wanted.frame); });
}

}  // namespace art
