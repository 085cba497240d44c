// The pictures of two lobbies for Chinese players: the lobby that has pages with the player's personal data, and the
// room lobby. The lobbies' records name the pictures.
#include "media/lobby/Bars.h"
#include "media/lobby/brandGallery.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/chinese/Fixtures.h"
#include "media/lobby/chinese/Portraits.h"
#include "media/lobby/chinese/Posters.h"
#include "media/lobby/Frames.h"
#include "media/lobby/marks/WordMark.h"
#include "media/lobby/promotions/bonusGallery.h"
#include "media/lobby/stacked/Signs.h"
#include "media/parts/Coins.h"
#include "media/parts/Glyphs.h"
#include "media/parts/Panels.h"
#include "media/tables/Chips.h"
#include "records/skins/BrandSkins.h"

namespace art {

namespace {

// Functions that add the kinds of pictures that both lobbies need. Words are given as keys of the language file.
struct LobbyPictures {
    // Both members are references, so the gallery and the brand's look must outlive this object,
    // and the look must last as long as the pictures are drawn.
    Gallery& gallery;
    const BrandLook& brand;

    // Registers a picture that is drawn later, when the gallery asks for it. By then this object
    // is gone, since it is a local variable of the lobby's function. So the stored function binds
    // the brand's look itself instead of `this`, and holds a copy of `draw`. Whatever `draw`
    // refers to must live as long as the gallery.
    template <class Draw>
    void add(std::string_view key, Draw draw) const {
        gallery.add(key, [&brand = brand, draw](cairo_t* c, const Wanted& wanted) { draw(c, brand, wanted.size); });
    }

    // The same with words. They are looked up at each drawing, because the language is known only
    // from `wanted`. `words` is stored as a view, so it must come from a literal or another text
    // that stays.
    template <class Draw>
    void add(std::string_view key, std::string_view words, Draw draw) const {
        gallery.add(key, [&brand = brand, words, draw](cairo_t* c, const Wanted& wanted) {
            draw(c, brand, wordsOf(words, wanted.language), wanted.size);
        });
    }

    // The scene is painted on a layer of the picture's size and put on `c` as a whole; the brand's
    // mark, if wanted, goes on top.
    void place(std::string_view key, Scene scene, bool marked = false) const {
        add(key, [=](cairo_t* c, const BrandLook& look, Size size) {
            Layer picture(c, {0, 0, size.w, size.h});
            look.place(picture, scene);
            picture.put(c);
            // The place of the mark is fixed and doesn't follow `size`. It is 540 wide and starts
            // at 210, so it stands in the middle of a background that is 960 wide.
            if (marked) placed([&](cairo_t* c) { wordMark(c, look, {540, 191}); }, {210, 150})(c);
        });
    }

    // The capture by value copies the whole glyph, so a caller may pass a temporary drawing.
    void round(std::string_view key, const Drawing& glyph, Hue hue, bool pressed = false) const {
        add(key, [=](cairo_t* c, const BrandLook& look, Size size) { roundButton(c, look, glyph, hue, pressed, size); });
    }

    void bare(std::string_view key, Hue hue, bool pressed = false) const {
        add(key, [=](cairo_t* c, const BrandLook& look, Size size) { bareButton(c, look, hue, pressed, 12, size); });
    }

    // Unlike in `round`, the glyph is a pointer and just the pointer is copied. It must point to a
    // drawing that stays, such as the constants of `fixture` and `glyph`. The function inside is
    // called with its namespace, because the plain name would mean this method.
    void worded(std::string_view key, std::string_view words, Hue hue, const Drawing* glyph = nullptr, bool pressed = false) const {
        add(key, words, [=](cairo_t* c, const BrandLook& look, const Words& text, Size size) {
            fixture::worded(c, look, text, hue, pressed, size, glyph);
        });
    }

    // The words stand in a strip of the given height, halfway down the picture: in a picture 40
    // high, a strip of 28 starts at 6. `anchor` is 0 here by default, while `fixture::caption`
    // itself has .5.
    void caption(const Placed& placed, std::string_view words, double height = 28, double anchor = 0) const {
        add(placed.picture.key, words, [=](cairo_t* c, const BrandLook&, const Words& text, Size size) {
            fixture::caption(c, text, {4, (size.h - height) / 2, size.w - 8, height}, anchor);
        });
    }

    void heading(const Picture& picture, std::string_view words) const {
        add(picture.key, words, [](cairo_t* c, const BrandLook& look, const Words& text, Size size) {
            fixture::heading(c, look, text, {0, 0, size.w, size.h});
        });
    }

    // A window and its title are one picture. The ribbon is 320 wide and centred, so a window must
    // be wider than that.
    void window(const Picture& picture, std::string_view title) const {
        add(picture.key, title, [](cairo_t* c, const BrandLook& look, const Words& text, Size size) {
            popupFrame(c, look, size);
            fixture::heading(c, look, text, {size.w / 2 - 160, 16, 320, 60});
        });
    }

    void well(std::string_view key, double corner) const {
        add(key, [=](cairo_t* c, const BrandLook& look, Size size) { textField(c, look, false, corner, size); });
    }

    void box(std::string_view key, double corner) const {
        add(key, [=](cairo_t* c, const BrandLook& look, Size size) { valueBox(c, look, corner, size); });
    }

    // Registers three pictures: the title beside the switch and the switch in both states. `on` is
    // copied into the stored function, because the loop's variable ends with its round.
    void toggle(const SwitchSkin& skin, std::string_view title) const {
        caption(skin.title, title);
        for (const bool on : {false, true})
            add((on ? skin.on : skin.off).key, on ? "switchon" : "switchoff",
                [on](cairo_t* c, const BrandLook& look, const Words& text, Size size) { fixture::toggle(c, look, text, on, size); });
    }
};

// ---------------------------------------------------------------- both lobbies

void addAccount(const LobbyPictures& pictures, const PasswordSkin& form) {
    // `index++` in the capture gives every function its own number. That number chooses the
    // animal, so the list `portraits` may hold at most eight pictures, in the order of the animals
    // in `animalPortrait`.
    for (int index = 0; const Picture& portrait : portraits)
        pictures.add(portrait.key, [index = index++](cairo_t* c, const BrandLook&, Size size) { animalPortrait(c, index, size); });
    pictures.add(portraitFrame.key, [](cairo_t* c, const BrandLook&, Size size) { portraitRing(c, size); });
    // The words are matched to the rows by position: the old password, the new one, and the new
    // one again. The form must have at least three rows in that order.
    for (std::size_t row = 0; const char* words : {"currentpw", "newpw", "retypepw"}) pictures.caption(form.rows[row++].title, words, 26);
    pictures.well(form.field.key, 12);
    pictures.worded(form.confirm.up.key, "confirm", hue::green);
}

// ---------------------------------------------------------------- personal centre

void addTheme(const LobbyPictures& pictures) {
    // Here the keys are written out, whereas most functions below take them from a record. They
    // must match the names used by whoever asks for these pictures.
    pictures.bare("CommonBtn", {0xfffbd8, 0xffd860, 0xe8a020});
    pictures.worded("btn_login_nor", "login", act::start);
    pictures.worded("btn_login_sel", "login", act::start, nullptr, true);
    pictures.bare("button-up-skin", pictures.brand.buttonHue());
    pictures.bare("button-down-skin", pictures.brand.buttonHue(), true);
    // Four keys get the same drawing, each at the size that is asked for.
    for (const char* key : {"Loing_Frame", "user_edit_box", "personal_center/user_edit_box", "idkuang"}) pictures.well(key, 11);
    constexpr BrandPicture pieces[] = {{"vscrollbar", scrollThumb}, {"list-item-up-skin", pickerRow}, {"list-item-selected-skin", chosenRow}};
    addBrandPictures(pictures.gallery, pictures.brand, pieces);
}

void addRow(const LobbyPictures& pictures, const PersonalBarSkin& bar) {
    // Binds the look itself and not `pictures`, which will be gone when the gallery draws. The
    // functions below hold a copy of this helper, so it may be a local variable.
    const auto roundOverWords = [&brand = pictures.brand](cairo_t* c, const Wanted& wanted, std::string_view words, const Drawing& glyph, const Hue& hue) {
        fixture::overWords(c, wordsOf(words, wanted.language), wanted.size,
                           [&](cairo_t* c, Size size) { roundButton(c, brand, glyph, hue, false, size); });
    };
    Gallery& gallery = pictures.gallery;
    // The clip of the top-up arrow has 12 frames. Those from `glintFrames` on repeat frame 0, so
    // that the arrow rests between two glints.
    constexpr int resting = 12, steps = 8;
    gallery.addClip(bar.topUp.prefix, resting, [](cairo_t* c, const Wanted& wanted) {
        fixture::overWords(c, wordsOf("topup", wanted.language), wanted.size,
                           [&](cairo_t* c, Size size) { topUpArrow(c, wanted.frame < glintFrames ? wanted.frame : 0, false, size); });
    });
    gallery.add(bar.service.key, [=](cairo_t* c, const Wanted& wanted) { roundOverWords(c, wanted, "service", fixture::headset, hue::teal); });
    gallery.add(bar.settings.key, [=](cairo_t* c, const Wanted& wanted) { roundOverWords(c, wanted, "gamesetting", glyph::gear, hue::blue); });
    gallery.addClip(bar.kinds.prefix, steps, [=](cairo_t* c, const Wanted& wanted) {
        // The phase goes from 0 to 7/8 and leaves out 1, which would show the first picture twice
        // in a row. The conversion to double matters, since a division of integers would give 0 in
        // all eight frames.
        roundOverWords(c, wanted, "gamekinds", fixture::fourTiles(wanted.frame / double(steps)), hue::violet);
    });
    gallery.addClip(bar.add.prefix, steps, [&brand = pictures.brand](cairo_t* c, const Wanted& wanted) {
        // The plus sign swells and shrinks once per clip: its scale is 1.1 in frame 0, 1.2 in
        // frame 2 and 1.0 in frame 6. The button round it keeps its size.
        roundButton(c, brand, placed(glyph::plus, {}, 1.1 + .1 * std::sin(2 * pi * wanted.frame / steps)), hue::green, false, wanted.size);
    });
}

void addCentre(const LobbyPictures& pictures, const PersonalCenterSkin& centre) {
    pictures.round(centre.page.back.up.key, glyph::goBack, hue::blue);
    // `down` is a key itself, while `up` is a picture that has one.
    pictures.round(centre.page.back.down, glyph::goBack, hue::blue, true);
    pictures.box(centre.page.balance.plate.key, 20);
    pictures.heading(centre.personal.title, "personalcenter");
    pictures.heading(centre.password.title, "resetpw");
    // Both tabs are treated alike, blue when they can be chosen and amber when they are. The words
    // of the first tab differ from the heading of its page; the second uses the same words for
    // both.
    for (const auto& [tab, words] : {std::pair{&centre.personal, "userinfo"}, {&centre.password, "resetpw"}}) {
        pictures.worded(tab->up.key, words, hue::blue);
        pictures.worded(tab->selected.key, words, hue::amber);
    }
    pictures.worded(centre.edit.up.key, "edit", hue::blue, &fixture::pencil);
    pictures.worded(centre.save.up.key, "save", hue::green, &fixture::tick);
    pictures.well(centre.avatars.background.key, 22);
    // A ring and a tick mark the chosen portrait. They are separate pictures, so neither has to be
    // drawn into the eight animals.
    pictures.add(centre.avatars.chosen.key, [](cairo_t* c, const BrandLook&, Size size) { fixture::chosenRing(c, size); });
    pictures.round(centre.avatars.tick.key, fixture::tick, hue::green);
}

void addSettingsPage(const LobbyPictures& pictures, const SettingsPageSkin& settings) {
    pictures.heading(settings.title, "gamesetting");
    pictures.toggle(settings.music, "music");
    pictures.toggle(settings.effects, "soundeffect");
    pictures.well(settings.account.picture.key, 24);
    pictures.worded(settings.logOut.up.key, "logout", hue::red, &glyph::door);
}

void addHeader(const LobbyPictures& pictures, const HeaderSkin& header) {
    // `gameBar` already takes a canvas, a look and a size, so it can be registered without a
    // function around it.
    pictures.add(header.bar.key, gameBar);
    pictures.well(header.notice.frame.key, 7);
    pictures.round(header.back.up.key, glyph::goBack, hue::blue);
    pictures.round(header.info.up.key, glyph::info, hue::blue);
    pictures.round(header.settings.up.key, glyph::gear, hue::blue);
}

// ---------------------------------------------------------------- room lobby

void addProfile(const LobbyPictures& pictures, const ProfileSettingsSkin& settings) {
    // The rows of settings, or the portraits to choose from, lie in a sunken field that reaches down to the window's
    // lower edge.
    pictures.add(settings.window.key, "gamesetting", [at = settings.avatars.at](cairo_t* c, const BrandLook& look, const Words& text, Size size) {
        popupFrame(c, look, size);
        constexpr double left = 250, rim = 3;
        // The field is `rim` larger than the portraits' area above and below: its top is at.y - 3
        // and its height is at.height + 6. Its left edge is fixed at 250, and 26 units remain free
        // on the right.
        placed([&](cairo_t* c) { textField(c, look, false, 18, {size.w - left - 26, at.height + 2 * rim}); }, {left, at.y - rim})(c);
        fixture::heading(c, look, text, {size.w / 2 - 160, 16, 320, 60});
    });
    pictures.window(settings.password.window, "resetpw");
    pictures.round(settings.close.up.key, glyph::cross, hue::red);
    // The hint is centred and smaller than the titles below it, which start at the left.
    pictures.caption(settings.hint, "changeavatar", 19, .5);
    pictures.caption(settings.nicknameTitle, "nickname");
    pictures.caption(settings.accountTitle, "accountname");
    pictures.round(settings.rename.edit.key, fixture::pencil, hue::blue);
    pictures.round(settings.rename.save.key, fixture::tick, hue::green);
    pictures.toggle(settings.music, "music");
    pictures.toggle(settings.effects, "soundeffect");
    pictures.worded(settings.changePassword.up.key, "resetpw", hue::blue, &glyph::key);
    pictures.worded(settings.logOut.up.key, "logout", hue::red, &glyph::door);
}

// The functions for the game buttons keep a reference to their entry in `home`, so the record must
// outlive the gallery. Every title in its columns must be known to `gamePlaque`.
void addRoomHome(const LobbyPictures& pictures, const RoomHomeSkin& home) {
    pictures.place(home.background.key, Scene::home);
    pictures.box(home.plate.picture.key, 25);
    pictures.add(home.coin.picture.key, [](cairo_t* c, const BrandLook&, Size size) { turningCoin(c, 0, 12, size); });
    pictures.round(home.add.picture.key, glyph::plus, hue::steel);
    pictures.round(home.settings.up.key, glyph::gear, hue::blue);
    addGoldDigits(pictures.gallery, home.digits);
    // The size of a button decides its layout, as `gamePlaque` puts the name beside the figure
    // below a height of 180 and under it otherwise.
    for (const RoomColumn& column : home.columns)
        for (const RoomGame& game : column.games)
            pictures.gallery.add(game.button.key, [&brand = pictures.brand, &game](cairo_t* c, const Wanted& wanted) {
                gamePlaque(c, brand, game.title, wanted.language, wanted.size);
            });
}

void addJoin(const LobbyPictures& pictures, const JoinSkin& join) {
    pictures.round(join.page.back.up.key, glyph::goBack, hue::blue);
    pictures.add(join.page.frame.picture.key, stakesTable);
    pictures.heading(join.page.title.picture, "choosestake");
    // The rank counts the chips in the order of the record, from 0, and chooses the look of each
    // chip. Reordering the record therefore changes the chips' colours or signs along with their
    // places.
    for (int rank = 0; const Picture& chip : join.chips)
        pictures.add(chip.key, [rank = rank++](cairo_t* c, const BrandLook&, Size size) {
            roomChip(c, rank, size);
            // The circle follows the size of the chip: one that is 200 wide gets a radius of 45.
            // Its centre is slightly above the middle of the picture, at .46 of the height.
            const Point middle{size.w / 2, size.h * .46};  // a dark circle, since white figures stand on it
            painted(disc(middle, size.w * .225), around(middle, size.w * .225, {{0, {0x14102a, .6}}, {1, {0x14102a, .8}}}))(c);
        });
    pictures.add(join.reconnect.key, "reconnect",
                 [](cairo_t* c, const BrandLook&, const Words& words, Size size) { fixture::reconnectTag(c, words, size); });
}

void addKeypad(const LobbyPictures& pictures, const KeypadSkin& keypad) {
    // Keeps a reference to the record, as the keys below do, so `keypad` must outlive the gallery.
    pictures.add(keypad.page.frame.picture.key, [&keypad](cairo_t* c, const BrandLook& brand, Size size) {
        loginBoard(c, brand, size);
        const auto [x, y, width, height] = keypad.display;
        const Spot corner = keypad.page.frame.at;
        // The record gives the display in the coordinates of the page, but the picture starts at
        // the frame's corner. So the corner is subtracted: a display at x = 300 in a frame at x =
        // 100 is drawn at 200.
        placed([&, well = Size{width, height}](cairo_t* c) { textField(c, brand, true, 14, well); }, {x - corner.x, y - corner.y})(c);
    });
    pictures.heading(keypad.page.title.picture, "entertableid");
    addGoldDigits(pictures.gallery, keypad.digits);
    // There are three sorts of keys: the one that enters, with words from the language file; the
    // one that erases, with a sign; and the others, which show their `name` as a number.
    for (const KeypadSkin::Key& key : keypad.keys) {
        if (key.name == KeypadSkin::enter) {
            pictures.worded(key.picture.key, "join", hue::green);
            continue;
        }
        pictures.add(key.picture.key, [&key](cairo_t* c, const BrandLook& brand, Size size) {
            const bool erases = key.name == KeypadSkin::erase;
            bareButton(c, brand, erases ? hue::red : hue::blue, false, 26, size);
            const Point middle{size.w / 2, size.h * .47};
            // Must return before the label, which would otherwise print the number that stands for
            // erasing over the sign.
            if (erases) return sign(c, fixture::backspace, middle, 22);
            label(c, std::to_string(key.name), {typeface::heavy, 44}, middle, {.line = hue::blue.deep * .6, .lineWidth = 2});
        });
    }
}

}  // namespace

// Registers the pictures of the lobby with the personal pages. The records reached through
// pointers here, namely `stackedLobby` with its `personalBar`, `login`, `wait`, `popUp`,
// `settingsPage` and `header`, must all be present, as none is checked. Some pictures keep
// references into them, so `skins` and `brand` must outlive the gallery.
void addPersonalLobby(Gallery& gallery, const BrandLook& brand, const BrandSkins& skins) {
    const LobbyPictures pictures{gallery, brand};
    const StackedSkin& lobby = *skins.stackedLobby;
    const PersonalBarSkin& bar = *lobby.personalBar;
    addTheme(pictures);
    pictures.place(skins.login->background.key, Scene::login);
    pictures.add(skins.login->box.key, fixture::banner);
    // The loading screen is the one background that asks for the brand's mark.
    pictures.place(skins.wait->background.key, Scene::loading, true);
    pictures.add(skins.wait->track.key, progressTrack);
    pictures.add(skins.wait->fill.key, progressFill);
    pictures.add(skins.popUp->frame.key, popupFrame);
    pictures.round(skins.popUp->close.up.key, glyph::cross, hue::red);

    pictures.place(lobby.home.background.key, Scene::home);
    pictures.add(bar.top.picture.key, gameBar);
    // The list of games disappears behind the upper edge of the lower bar, where the lobby's figures stand.
    const double shade = lobby.games.list.at.y + lobby.games.list.at.height - bar.bottom.at.y;
    pictures.add(bar.bottom.picture.key, [shade](cairo_t* c, const BrandLook& brand, Size size) {
        const Colour dark = Colour(brand.panel) * .4;
        // A shadow that darkens over 9 units down to the bar's edge, where the list seems to slip
        // under. The strip is 11 high, so it goes 2 units beneath the bar and leaves no gap.
        painted(plate(0, shade - 9, size.w, 11), down(shade - 9, shade, {{0, alpha(dark, 0)}, {1, alpha(dark, .6)}}))(c);
        // The bar is drawn after the shadow and takes the rest of the height. Its size is reduced
        // by `shade`, or its lower part would fall outside the picture.
        placed([&](cairo_t* c) { tableBar(c, brand, {size.w, size.h - shade}); }, {0, shade})(c);
    });
    pictures.box(bar.notice.frame.key, 15);  // the frame is opaque inside, since tiles move beneath the notice
    pictures.add(bar.loudspeaker.picture.key, [](cairo_t* c, const BrandLook&, Size size) { fixture::megaphone(c, size); });
    addRow(pictures, bar);
    // A poster with an empty wallet gets a single frame, since `kindPoster` draws no glints on it
    // and further frames would be equal. The function refers to the entry in the record and
    // doesn't copy it.
    for (const WalletCategory& kind : lobby.home.categories)
        gallery.addClip(kind.poster.prefix, kind.wallet.empty() ? 1 : posterFrames, [&](cairo_t* c, const Wanted& wanted) {
            kindPoster(c, brand, kind.wallet, wanted.language, wanted.frame, wanted.size);
        });

    addAccount(pictures, bar.centre.form);
    addCentre(pictures, bar.centre);
    addSettingsPage(pictures, *skins.settingsPage);
    addHeader(pictures, *skins.header);
}

// Registers the pictures of the room lobby. It needs `login`, `popUp`, `profileSettings` and
// `roomLobby` in `skins`, and again the records must stay as long as the gallery draws.
void addRoomLobby(Gallery& gallery, const BrandLook& brand, const BrandSkins& skins) {
    const LobbyPictures pictures{gallery, brand};
    pictures.place(skins.login->background.key, Scene::login);
    // The login box is a full board here, while the other lobby uses the banner with the brand's
    // logo.
    pictures.add(skins.login->box.key, loginBoard);
    pictures.worded(skins.login->ownButton.key, "login", act::start);
    pictures.add(skins.popUp->frame.key, popupFrame);
    pictures.round(skins.popUp->close.up.key, glyph::cross, hue::red);

    // The portraits get the same keys as in `addPersonalLobby`, because both take them from the
    // shared list. The form for the password comes from this lobby's own record.
    addAccount(pictures, skins.profileSettings->password);
    addProfile(pictures, *skins.profileSettings);
    addRoomHome(pictures, skins.roomLobby->home);
    addJoin(pictures, skins.roomLobby->join);
    addKeypad(pictures, skins.roomLobby->keypad);
}

}  // namespace art
