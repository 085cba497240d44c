/*
 * Lists the pictures, clips and digits that a brand's skins refer to. picturesOf hands the skins
 * to a Collector, whose overloads of `add` pass their parts on through `all` until a Picture,
 * ClipArt or DigitArt is reached and stored in `found`. The fields of a skin are named one by one,
 * so a new picture field has to be added to the matching overload too, or the list will lack it.
 */
#include "records/skins/pictures.h"

#include <algorithm>

#include "records/skins/awards.h"
#include "records/skins/countdown.h"
#include "records/skins/walletCoins.h"

namespace {

bool same(const Extent& a, const Extent& b) { return a.width == b.width && a.height == b.height; }

struct Collector {
    BrandPictures found;

    void add(const Picture& p) {
        // The stretch area is not compared, so of two pictures with equal key, pack and size the
        // first one found is kept. Size counts, so one key used at two sizes gives two entries.
        const auto known = [&](const Picture& q) { return q.key == p.key && q.pack == p.pack && same(q.size, p.size); };
        if (p && std::ranges::none_of(found.pictures, known)) found.pictures.push_back(p);
    }

    void add(const ClipArt& c) {
        // The frame rate is not compared; the first clip with this prefix, pack and size is kept.
        const auto known = [&](const ClipArt& d) {
            return d.prefix == c.prefix && d.pack == c.pack && same(d.size, c.size);
        };
        if (c && std::ranges::none_of(found.clips, known)) found.clips.push_back(c);
    }

    void add(const Placed& p) { add(p.picture); }

    void add(const TouchPictures& t) {
        add(t.up);
        // The pressed picture has no pack or size of its own and takes them from the normal one. A
        // button without a pressed key, such as one that only grows, adds a single picture.
        if (!t.down.empty()) add(copyWith(t.up, [&](auto& pressed) { pressed.key = t.down; }));
    }

    void add(const NoticeBar& n) { add(n.frame); }

    // Calls like this can reach `all` and overloads declared further down, because member bodies
    // are compiled as if they stood after the whole class.
    void add(const Category& c) { all(c.tile, c.title); }

    void add(const PickerRow& r) { add(r.flag); }

    void add(const ButtonStyle& b) { all(b.up, b.down, b.hover, b.selected); }

    void add(const InputStyle& i) { all(i.up, i.focused); }

    void add(const LabelStyle& l) { add(l.background); }
    void add(const PickerStyle& p) { add(p.background); }

    void add(const ThemeSkin& t) {
        all(t.base, t.buttons, t.rows, t.inputs, t.pickers, t.labels, t.dots.normal, t.dots.selected, t.scrollThumb);
    }

    void add(const LoginSkin& l) { all(l.background, l.box, l.logo, l.rows, l.separator, l.ownButton); }

    void add(const GameTileSkin& g) { all(g.jackpot, g.comingSoon, g.maintenance); }

    void add(const PagedGrid& g) { all(g.previous, g.next); }

    void add(const TileLobbySkin& l) {
        all(l.categories, l.background, l.listBackground, l.logo, l.ornaments, l.notice);
        // GameTileSkin{} is a tile with default values, so the default pictures are listed
        // although the lobby skin does not name a tile.
        all(l.jackpot.frame, l.jackpot.frames, l.settings, l.back, l.list, l.settingsPopUp, GameTileSkin{}, spinner);
    }

    void add(const TouchClip& t) { all(t.clip, t.down); }

    void add(const WalletCategory& c) { all(c.button, c.title, c.poster); }

    void add(const PageHead& h) { all(h.back, h.plate); }

    void add(const BarSkin& b) {
        all(b.ornaments, b.logo, b.notice, b.wallet, b.topUp, b.settings, b.live);
        all(std::span<const Picture>(walletCoins), coinLight);
    }

    void add(const GameItemSkin& g) {
        all(g.unknown, g.isNew, g.isHot, std::span<const Picture>(g.statuses), g.jackpot, g.players, g.big);
    }

    void add(const TablePickerSkin& p) {
        all(p.general, p.privately, p.reconnect, p.reconnectDown, p.headCell, p.playersIcon, p.cell, p.chosen);
    }

    void add(const StackedSkin& l) {
        // Only the bar in use is followed, so a lobby with a personal bar does not list the
        // pictures of the ordinary one.
        l.personalBar ? add(*l.personalBar) : add(l.bar);
        all(l.home.background, l.home.jackpot.panel, l.home.jackpot.bulbs, l.home.categories, l.home.live);
        all(l.games.background, l.games.ornaments, l.games.head, l.games.list, l.games.tile, l.games.stand, l.games.picker);
        all(l.settingsPopUp, spinner);
        if (l.live) all(l.live->head, l.live->title, l.live->rooms);
    }
    void add(const PlatformsSkin& p) { all(p.list, p.icons); }
    void add(const Tab& t) { all(t.up, t.selected); }
    void add(const TabbedSkin& l) {
        all(l.background, l.ornaments, l.logo, l.user.coin, l.notice, l.jackpot.sign, l.jackpot.lights);
        all(l.nav.tabs, l.nav.separator, l.nav.flash, l.live, l.sound, l.settings, l.topUp, l.banner);
        all(l.list, l.tile, l.rooms, l.picker, l.settingsPopUp, l.profile, spinner, bonusArt::close);
        // A user area without a coin picture of its own brings in the shared wallet coins instead.
        if (!l.user.coin) add(std::span<const Picture>(walletCoins));
    }

    // Not checked for duplicates, unlike pictures and clips, so digits reached twice are listed
    // twice.
    void add(const DigitArt& d) { found.digits.push_back(d); }
    void add(const RenameSkin& r) { all(r.save, r.edit, r.field); }
    void add(const MoneyBarSkin& m) { all(m.plate, m.coin); }
    void add(const SwitchSkin& s) { all(s.title, s.off, s.on); }
    void add(const AvatarListSkin& a) { all(a.background, a.chosen, a.tick, portraitFrame, std::span<const Picture>(portraits)); }
    void add(const PasswordSkin& p) {
        all(p.window, p.field, p.confirm, p.close);
        for (const PasswordSkin::Row& row : p.rows) add(row.title);
    }
    void add(const FullPageSkin& p) { all(p.background, p.back, p.balance); }
    void add(const PersonalCenterSkin::Tab& t) { all(t.title, t.up, t.selected); }
    void add(const PersonalCenterSkin& c) { all(c.page, c.personal, c.password, c.edit, c.save, c.avatars, c.form); }
    void add(const PersonalBarSkin& b) {
        all(b.top, b.bottom, b.logo, b.balance, b.add, b.notice, b.loudspeaker, b.topUp, b.kinds, b.service, b.settings, b.centre);
    }
    void add(const SettingsPageSkin& s) { all(s.page, s.title, s.music, s.effects, s.account, s.logOut); }
    void add(const ProfileSettingsSkin& s) {
        all(s.window, s.hint, s.nicknameTitle, s.accountTitle, s.rename, s.music, s.effects, s.avatars);
        all(s.close, s.changePassword, s.logOut, s.password);
    }
    void add(const RoomPageSkin& p) { all(p.background, p.back, p.frame, p.title); }
    void add(const RoomLobbySkin& l) {
        all(l.home.background, l.home.logo, l.home.plate, l.home.coin, l.home.add, l.home.digits, l.home.settings);
        for (const RoomColumn& column : l.home.columns)
            for (const RoomGame& game : column.games) add(game.button);
        all(l.join.page, l.join.chips, l.join.reconnect, l.keypad.page, l.keypad.digits, spinner);
        for (const KeypadSkin::Key& key : l.keypad.keys) add(key.picture);
    }
    void add(const ChooserSkin& c) { all(c.close, c.room.frame, c.room.chips); }

    void add(const HeaderSkin& h) {
        all(h.bar, h.ornaments, h.coin, h.playersFrame, h.playersIcon, h.notice, h.back, h.info, h.settings, h.settingsPopUp);
        if (!h.coin.picture) add(std::span<const Picture>(walletCoins));
    }

    void add(const WaitSkin& w) { all(w.background, w.logo, w.board, w.track, w.fill, w.stripe); }

    void add(const SettingsSkin& s) {
        all(s.ornaments, s.bar, s.knob, s.close, s.changePassword, s.logOut);
        if (s.slider) add(s.slider->filled);
        // An optional has to be unwrapped by hand, since no overload of `add` accepts one.
        if (s.rename) add(*s.rename);
    }

    void add(const PopUpSkin& p) { all(p.frame, p.close, shippedFrame); }

    void add(const WalletSkin& w) {
        const WalletArt& a = w.art;
        all(w.titleBand, w.transferIcon, w.amountBand, a.trackBefore, a.trackAfter, a.thumb, a.amountFrame);
        all(a.exchange, a.less, a.more, a.confirm, spinner);
        if (w.rules.readsStatus) all(a.underMaintenance, a.notYetOpen);
    }

    void add(const Promotion& p) { all(p.icon, p.still, bonusArt::close, spinner); }

    void add(const CashAwardSkin& a) { all(a.backdrop, a.rays, a.plate, a.title, a.coin); }

    void add(const ItemAwardSkin& a) {
        all(a.light, a.fireworks);
        for (const auto& words : a.congratulations) add(words.picture);
        for (const Prize& prize : a.prizes) all(prize.picture, prize.caption);
    }

    // Takes spans only. A plain array would not match it but decay to a pointer, for which the
    // overload below adds just the first element, so arrays have to be wrapped in std::span by the
    // caller.
    template <class Part>
    void add(std::span<const Part> parts) {
        for (const Part& part : parts) add(part);
    }

    // Lets picturesOf pass skins that a brand does not have: a null pointer adds nothing.
    template <class Skin>
    void add(const Skin* skin) {
        if (skin) add(*skin);
    }

    // The comma fold calls `add` from left to right, so entries are stored in the order of the
    // arguments. As `add` and `all` call each other, the recursion ends at the overloads that
    // write to `found`.
    template <class... Parts>
    void all(const Parts&... parts) {
        (add(parts), ...);
    }
};

}  // namespace

BrandPictures picturesOf(const BrandSkins& s) {
    Collector collector;
    collector.all(s.theme, s.login, s.tileLobby, s.stackedLobby, s.chooser, s.header, s.wait, s.settings, s.popUp);
    collector.all(s.tabbedLobby, s.wallet, s.liveWallet, s.promotions);
    collector.all(s.roomLobby, s.settingsPage, s.profileSettings);
    // These are listed whether or not the brand has a header, so this line must stay ahead of the
    // early return.
    collector.all(cashAward, itemAward, verdictPlate, wonFrame);
    if (!s.header) return collector.found;  // without a header the brand has no games, and so no countdown
    collector.add(countdown::ground);
    for (const auto& ring : countdown::rings) collector.add(ring.clip);
    return collector.found;
}
