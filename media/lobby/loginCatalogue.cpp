// What is shipped with the client: login, waiting, pop-ups, and the controls of every screen.
#include "media/lobby/Buttons.h"
#include "media/lobby/Catalogue.h"
#include "media/lobby/Frames.h"
#include "media/lobby/Languages.h"
#include "media/lobby/marks/WordMark.h"

namespace art {

namespace {

// Stores a painter under `key` that paints one whole scene. The lambda outlives this call, so it
// copies `scene`; the brand and the size arrive later, with each order.
void addPlace(Catalogue& all, const char* key, Scene scene) {
    all.pictures[key] = [scene](cairo_t* c, const Order& o) {
        // The scene is built on a layer of the ordered size, placed at the origin, and reaches `c`
        // only through `put`.
        Layer picture(c, {0, 0, o.size.w, o.size.h});
        o.brand.place(picture, scene);
        picture.put(c);
    };
}

// One row per button: an empty `down` means that there is no pressed picture, and the hue is held
// by pointer.
struct Bare {
    const char *up, *down;
    const Hue* hue;
    double corner;
};

// The painters made in `addButtons` keep references to these rows, so the table must stay at
// namespace scope or be static.
const Bare bareButtons[] = {
    {"blueBg", "blueBg_down", &hue::blue, 8},
    {"redBg", "redBg_down", &hue::red, 8},
    {"greenRoundBtn", "", &hue::green, 19},
    {"greyRoundBtn", "", &hue::steel, 19},
};

void addButtons(Catalogue& all) {
    // Each row yields up to two keys. `*key` looks at the first character and so skips an empty
    // name, but a null pointer would not be allowed: "redBg" gives two pictures, "greyRoundBtn"
    // only the one for `State::up`.
    for (const Bare& bare : bareButtons)
        for (const auto& [key, state] : {std::pair{bare.up, State::up}, {bare.down, State::down}})
            if (*key)
                all.pictures[key] = [&bare, state](cairo_t* c, const Order& o) {
                    bareButton(c, o.brand, *bare.hue, state, bare.corner, o.size);
                };
    // These keys end in "_Down" with a capital, unlike the "_down" of the table, so they are built
    // here: "login/Btn" and "login/Btn_Down".
    for (const auto& [ending, state] : {std::pair{"", State::up}, {"_Down", State::down}}) {
        all.pictures[std::string("login/Btn") + ending] = [state](cairo_t* c, const Order& o) {
            // The brand's colour is read when the picture is drawn, so one stored painter serves
            // every brand.
            bareButton(c, o.brand, o.brand.go, state, 14, o.size);
        };
        all.pictures[std::string("login/CommonBtn") + ending] = [state](cairo_t* c, const Order& o) {
            bareButton(c, o.brand, o.brand.button(), state, 14, o.size);
        };
    }
    all.pictures["playBg"] = [](cairo_t* c, const Order& o) { playButton(c, o.brand, State::up, o.size); };
    all.pictures["playBg_down"] = [](cairo_t* c, const Order& o) { playButton(c, o.brand, State::down, o.size); };
}

void addFrames(Catalogue& all) {
    // Assignments run from right to left, so both keys end up with a painter that draws the same
    // board.
    all.pictures["loginBox"] =
        all.pictures["loginBoxtrennic"] = [](cairo_t* c, const Order& o) { loginBoard(c, o.brand, o.size); };
    all.pictures["popupBg"] =
        all.pictures["Setting/settingBg"] = [](cairo_t* c, const Order& o) { popupFrame(c, o.brand, o.size); };
    struct Field {
        const char* key;
        bool focused;
        double corner;
    };
    // Static, because the painters refer to these rows after the function has returned.
    static const Field fields[] = {{"login/uidPasswordFrame", false, 13},
                                   {"login/uidPasswordFrame2", true, 13},
                                   {"login/typingFrame", false, 9},
                                   {"login/typingFrame02", true, 9}};
    for (const Field& field : fields)
        all.pictures[field.key] = [&field](cairo_t* c, const Order& o) {
            textField(c, o.brand, field.focused, field.corner, o.size);
        };
}

void addLanguages(Catalogue& all) {
    // The position of a row is the number given to `languageSeal`, so rows can't be reordered on
    // their own: English is 0 and Thailand 4.
    constexpr std::pair<const char*, const char*> keys[] = {{"lang_english", "lang_en"},
                                                            {"lang_chinese", "lang_cn"},
                                                            {"lang_vietnam", "lang_vn"},
                                                            {"lang_indonesia", "lang_id"},
                                                            {"lang_thailand", "lang_th"}};
    // Each painter copies `i` before it is incremented, so "lang_vietnam" and "lang_vn" both keep
    // 2.
    for (int i = 0; const auto& [key, alias] : keys) {
        all.pictures[key] = all.pictures[alias] = [i](cairo_t* c, const Order& o) { languageSeal(c, i, o.size); };
        ++i;
    }
    all.pictures["login/languageSelectBoard"] = [](cairo_t* c, const Order& o) { pickerBoard(c, o.brand, o.size); };
    all.pictures["login/languageFrame"] = [](cairo_t* c, const Order& o) { pickerRow(c, o.brand, o.size); };
    all.pictures["login/languageSelectFrame"] = [](cairo_t* c, const Order& o) { chosenRow(c, o.brand, o.size); };
    all.pictures["login/gameIconAdjustBar"] = [](cairo_t* c, const Order& o) { scrollThumb(c, o.brand, o.size); };
}

void addWaiting(Catalogue& all) {
    all.pictures["LoadingPage/loadingBoard"] = [](cairo_t* c, const Order& o) { loadingBoard(c, o.brand, o.size); };
    // Both spellings are keys, and a change to the bar has to reach both.
    all.pictures["annouceBar"] =
        all.pictures["anouceBar"] = [](cairo_t* c, const Order& o) { fadingBar(c, o.brand, o.size); };
    all.pictures["LoadingPage/loadingFrame"] =
        all.pictures["loadingBarBg"] = [](cairo_t* c, const Order& o) { progressTrack(c, o.brand, o.size); };
    all.pictures["LoadingPage/loadingBar"] =
        all.pictures["loadingBar"] = [](cairo_t* c, const Order& o) { progressFill(c, o.brand, o.size); };
    // The stripe takes no brand, so it differs only with the size.
    all.pictures["loadingBarPattern"] = [](cairo_t* c, const Order& o) { progressStripe(c, o.size); };
}

}  // namespace

// Fills the catalogue with painters and draws nothing yet. "bg" and "loginBg" are two keys for the
// same login scene.
void addLogin(Catalogue& all) {
    addPlace(all, "bg", Scene::login);
    addPlace(all, "loginBg", Scene::login);
    addPlace(all, "loadingBG", Scene::loading);
    addPlace(all, "bg2", Scene::lobby);
    // A clip pairs its number of frames with a painter that also receives the frame to draw.
    all.clips["logo_"] = {shimmerFrames,
                          [](cairo_t* c, const Order& o, int frame) { wordMark(c, o.brand, o.size, frame); }};
    addButtons(all);
    addFrames(all);
    addLanguages(all);
    addWaiting(all);
}

}  // namespace art
