/*
 * Plays slots on a stage with blank media and a prepared server. The static functions build
 * replies in the server's form; open loads a game's pack, makes its screen and hands it to the
 * navigator, and play, confirm, stakeWin and playToIdle then drive it as a player would. `screen`,
 * `bar` and `header` point into the tree that the navigator owns, so they are good only until
 * close, and open has to come before the methods that use them.
 */
#include "client/testing/SlotForTest.h"

#include "client/assets.h"
#include "client/Enviroment.h"
#include "client/global.h"
#include "client/parameters/gameInfo.h"
#include "client/testing/BlankPackForTest.h"
#include "client/widget/jackpotprizeAnimation.h"
#include "client/widget/messages.h"
#include "engine/storage/Store.h"
#include "engine/ui/Alert.h"

#include <unistd.h>

namespace {

// Both strips have 14 codes, and must stay equally long: stripLength is taken from the first, but
// windowOf uses the same indexes on either.
constexpr const char* paidStrip[] = {"A", "F", "B", "G", "S1", "H", "D", "I", "E", "J", "K", "W1", "F", "C"};
constexpr const char* freeStrip[] = {"B", "G", "A", "F", "S1", "C", "K", "W1", "J", "D", "I", "E", "H", "W2"};
constexpr int stripLength = int(std::size(paidStrip));

Json openedTable(const slots::SlotSpec& spec) {
    Json game = SlotForTest::with(SlotForTest::spin(10),
                                  {{"stakes", {5, 10, 50}}, {"dfstake", 10}, {"dfpayline", spec.lines.count}});
    // Copied before the strips of the sets are added to "reels" below, so that the window gets
    // only the codes of its columns.
    if (spec.grid.window == slots::WindowFormat::displayedCodes) game["reelsdisplay"] = game["reels"];
    for (const Name set : spec.grid.sets)
        for (const char* column : {"1", "2", "3", "4", "5"})
            game["reels"][std::string(set)][column] = set == spec.grid.sets.front() ? Json(paidStrip) : Json(freeStrip);
    game["betrow"] = {{"1", "8"}, {"2", "18"}, {"3", "38"}, {"4", "68"}, {"5", "88"}};
    return {{"user", {{"pointa", SlotForTest::balance}}},
            {"game", game},
            {"jackpot", {{"progjp", {{"b", 100'000}}}, {"random", {{"m", 5'000}, {"s", 700}}}}}};
}

}  // namespace

// A win is a single line that pays the whole amount, and with an amount of zero the list of lines
// is empty. Each column appears twice: as three indexes into the paid strip and as five codes, the
// first three of which are the same symbols.
Json SlotForTest::spin(Money amount, int freeSpins, std::vector<Json> freeGames) {
    Json lines = Json::array(), indexes, codes;
    if (amount > 0)
        lines.push_back({{"paylinenumber", 2},
                         {"paylineposition", {1, 1, 1, 1, 1}},
                         {"paylinepattern", {1, 1, 1, 0, 0}},
                         {"paylineamt", amount},
                         {"paylinesymbol", "A"}});
    for (int column = 1; column <= 5; ++column) {
        const std::string name = std::to_string(column);
        // The window depends on the amount, so different wins look different. For 10 in column 1
        // it is 5 + (1 + 1) % 9 = 7, giving the indexes 7, 8, 9 and the codes I, E, J, K, W1. The
        // top lies between 5 and 13 and the last code at most four further on, which wraps to 3,
        // so index 4 with its S1 never comes up.
        const int top = 5 + int(amount / 10 + column) % 9;
        for (int row = 0; row < 3; ++row) indexes[name].push_back((top + row) % stripLength);
        for (int row = 0; row < 5; ++row) codes[name].push_back(paidStrip[(top + row) % stripLength]);
    }
    return {{"reelsdisplay", indexes},  {"reels", codes},      {"totalwinpaylines", lines.size()},
            {"paylinedata", lines},     {"winamount", amount}, {"freespin", freeSpins},
            {"freespindata", freeGames}};
}

Json SlotForTest::with(Json spin, const Json& more) {
    // Replaces whole top-level fields; a nested object in `more` isn't merged with the old one.
    spin.update(more);
    return spin;
}

Json SlotForTest::draw(Money balanceAfter, Json spin, int award, Money awarded) {
    return {{"user", {{"pointa", balanceAfter}}},
            {"game", with(std::move(spin), {{"matchid", "match"}, {"bonusid", "1"}})},
            {"jackpot", {{"awards", award}, {"amount", awarded}}}};
}

// Reads the indexes that spin writes, so it can't be used on a reply whose "reelsdisplay" holds
// codes. `free` must say which strip was meant, as the indexes alone don't.
SlotForTest::Window SlotForTest::windowOf(const Json& spin, bool free, int columns) {
    Window window;
    for (int column = 1; column <= columns; ++column) {
        auto& codes = window.emplace_back();
        for (const Json& index : spin["reelsdisplay"][std::to_string(column)])
            codes.emplace_back((free ? freeStrip : paidStrip)[index.get<int>()]);
    }
    return window;
}

SlotForTest::SlotForTest() {
    global.country = "tolvane_my_kiosk";
    global.lang = "eng";
    global.lobbyNav = &nav;
    global.showError = showError;
    folders::set({}, testing::TempDir() + "slots" + std::to_string(getpid()));
    assets.soundManager.start(stage.scope());
    BlankPackForTest common;
    common.add(picturesOf(*Enviroment::brand().skins));
    AssetList sounds;
    for (const char* name : {"btn_click", "fireworksound", "bgmusicfx"}) sounds.add(Asset::sound, name);
    for (const slots::SlotSpec* spec : slots::all())
        for (const slots::Cue& cue : spec->cues)
            if (cue.from == Media::Default) sounds.addNumbered(Asset::sound, cue.sound, spec->lines.count);
    common.add(sounds.list);
    common.load(assets.assetsManager, stage);
    common.load(assets.lobbyAssetsManager, stage);
}

SlotForTest::~SlotForTest() {
    close();
    assets.purge();
}

void SlotForTest::close() {
    // The screen goes first and its media after it, so that no node is left that still shows a
    // purged picture.
    nav.remove(gameInfo.gameid);
    stage.tick();
    assets.soundManager.removeGameSound();
    assets.gameAssetsManager.purge();
}

void SlotForTest::open(const slots::SlotSpec& spec, SlotMaker maker) {
    if (screen) close();
    BlankPackForTest pack;
    // The pack is loaded before the maker runs, so a slot finds its pictures while it is being
    // built.
    pack.add(assetsOf(spec));
    pack.load(assets.gameAssetsManager, stage);

    gameInfo.gameid = spec.id;
    auto made = maker(spec);
    // Taken before the move, after which `made` is empty. The cast isn't checked, so the maker has
    // to return a Slot.
    screen = static_cast<Slot*>(made.get());
    nav.add(gameInfo.gameid, std::move(made));
    // Has to be queued before the screen opens, or the request for the table would be refused.
    server.answer("init" + std::string(spec.module), openedTable(spec));
    screen->open();
    nav.show(gameInfo.gameid);
    stage.runTicks(3);
    bar = &field().bar;
    header = firstIn<game_header>(*screen);
    // Hidden, the guide's own buttons are also left out by buttonsIn.
    firstIn<GuidePager>(*screen)->visible(false);
}

bool SlotForTest::tap(Node& button) {
    until([&] { return stage.reachable(button); }, 0.5);  // a control that has just appeared ignores taps for a moment
    const bool reached = stage.tap(button);
    stage.runTicks(2);
    return reached;
}

void SlotForTest::play(Json reply) {
    // Each spin starts from the same credit, whatever the one before has won or cost.
    global.credit.update({balance});
    server.answer("draw" + std::string(field().spec.module), std::move(reply));
    EXPECT_TRUE(tap(slots::Role::spin));
}

void SlotForTest::confirm() {
    // Either may be missing. The message is closed first, then the prize is looked for.
    if (auto* message = firstIn<Alert>(stage.root())) tap(message->button(0));
    if (auto* prize = firstIn<jackpotprizeAnimation>(*screen)) tap(*firstIn<PictureButton>(*prize));
}

DoubleUpPanel* SlotForTest::stakeWin(Money amount, const Json& dealt) {
    const Json staked{{"id", "game"}, {"matchid", "1"}, {"bonusid", "1"}, {"bettotal", amount}};
    // The reply already has the stake taken off the credit. Fields in `dealt` come last and
    // replace those of the same name.
    server.answer("initbonus", {{"user", {{"pointa", global.credit - amount}}}, {"game", with(staked, dealt)}});
    until([this] { return stage.reachable(bar->gambleButton()); }, 0.5);
    tap(bar->gambleButton());
    // Null if no panel has opened.
    return firstIn<DoubleUpPanel>(*screen);
}

bool SlotForTest::until(const std::function<bool()>& reached, double seconds) {
    // The condition is checked before each tick, so one that is already met costs no time, and
    // once more after the last tick.
    for (int tick = 0; tick < seconds * ticksPerSecond && !reached(); ++tick) stage.tick();
    return reached();
}

void SlotForTest::tapWaitingButtons() {
    // Collecting ends the choice without staking the win.
    if (screen->phase() == Phase::choosing) stage.tap(bar->collectButton());
    if (screen->phase() != Phase::busy) return;
    for (PictureButton* button : buttonsIn(*screen)) {
        auto* prize = firstIn<jackpotprizeAnimation>(*screen);
        // Buttons of the bar, the header and a jackpot prize are left alone; the prize is for
        // confirm to close.
        if (bar->holds(button) || header->holds(button) || (prize && prize->holds(button))) continue;
        // Stops after the first tap that is reached, since it may remove the nodes that the rest
        // of the list points to.
        if (stage.tap(*button)) return;
    }
}

double SlotForTest::playToIdle(double limit) {
    int ticks = 0;
    // The table counts as idle when the bet can be raised again. The result is the time it took,
    // so zero means that it was idle at once, and a value that reaches `limit` that it may not
    // have become idle at all.
    for (; !bar->button(slots::Role::betPlus).touchable() && ticks < limit * ticksPerSecond; ++ticks) {
        if (ticks % 3 == 0) tapWaitingButtons();
        stage.tick();
    }
    return double(ticks) / ticksPerSecond;
}

std::vector<PictureButton*> SlotForTest::buttonsIn(Node& node) {
    // A hidden node hides its children too, so the whole branch is skipped.
    if (!node.visible()) return {};
    // The search doesn't go on inside a button.
    if (auto* button = dynamic_cast<PictureButton*>(&node)) return {button};
    std::vector<PictureButton*> found;
    for (const auto& child : node.children()) std::ranges::copy(buttonsIn(*child), std::back_inserter(found));
    return found;
}

std::vector<std::string> SlotForTest::textsIn(Node& node) {
    if (!node.visible()) return {};
    if (auto* text = dynamic_cast<Text*>(&node)) return {text->text()};
    std::vector<std::string> found;
    for (const auto& child : node.children()) std::ranges::copy(textsIn(*child), std::back_inserter(found));
    return found;
}
