#include "tour/World.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/account/MoneyBar.h"
#include "client/widget/game_header.h"
#include "client/widget/Score.h"
#include "engine/device/Device.h"
#include "engine/display/Clip.h"
#include "engine/net/Http.h"
#include "engine/sound/Mixer.h"
#include "engine/storage/Store.h"
#include "engine/ui/Button.h"
#include "engine/ui/Navigator.h"
#include "engine/ui/PopUps.h"
#include "engine/ui/TextInput.h"
#include "media/checkout.h"
#include "media/packs/PackStore.h"
#include "operator/wallets.h"
#include "records/Brand.h"
#include "records/catalogue.h"
#include "records/fourd/FourDSkin.h"
#include "records/skins/BrandSkins.h"
#include "records/skins/TileLobbySkin.h"
#include "tour/BlankPacks.h"

#include <unistd.h>
#include <algorithm>
#include <stdexcept>

namespace fs = std::filesystem;

namespace {

// Drawn once for all worlds.
PackStore& packs() {
    static PackStore store(checkout::packs());
    return store;
}

const BlankPacks& blankPacks() {
    // The process id gives test processes that run side by side a folder each.
    static const BlankPacks packs(fs::temp_directory_path() / ("blank-" + std::to_string(getpid())));
    return packs;
}

standin::PackSource packSource(World::Media media) {
    // The store is chosen now but first touched when a path is asked for, so a world with blank
    // media doesn't cause the others to be drawn.
    if (media == World::Media::blank) return [](std::string_view path) { return blankPacks().get(path); };
    return [](std::string_view path) { return packs().get(path); };
}

// The folders of a device that has just installed the client.
fs::path freshStorage(const standin::Operator& server, std::string_view brand, World::Media media) {
    // Worlds of one process share this path. Each begins by deleting what the last one left there,
    // so a second world must not start while the first still lives.
    const fs::path storage = fs::temp_directory_path() / ("pellory-" + std::to_string(getpid()));
    fs::remove_all(storage);
    server.writeSettings(storage / "settings");
    const Brand& own = brandOf(brand);
    folders::set(media == World::Media::blank ? blankPacks().shipped(own) : packs().shipped(own), storage);
    secrets::keepInMemory();
    return storage;
}

// Goes through the children from last to first and asks a node only after its children, so the
// topmost match wins. An invisible node hides its whole branch from the search.
Node* search(Node& node, const std::function<bool(Node&)>& wanted) {
    if (!node.visible()) return nullptr;
    for (auto child = node.children().rbegin(); child != node.children().rend(); ++child)
        if (Node* found = search(**child, wanted)) return found;
    return wanted(node) ? &node : nullptr;
}

// Whether a text contains these words. A number counts only if it stands there whole: "5.00" is found neither in
// "15.00" nor in "-5.00", and "5" isn't found in "5.00".
bool holds(std::string_view text, std::string_view words) {
    // Also answers false for a position beyond the end, so the callers below needn't check the
    // length.
    const auto figure = [](std::string_view rest, std::size_t at) {
        return at < rest.size() && rest[at] >= '0' && rest[at] <= '9';
    };
    // One bad place doesn't settle it: in "15 5" the first "5" belongs to 15, but the search goes
    // on and finds the second.
    for (auto at = text.find(words); at != text.npos; at = text.find(words, at + 1)) {
        const std::string_view before = text.substr(0, at), after = text.substr(at + words.size());
        // For "5" in "5.00" the rest is ".00": a point with a digit behind it continues the
        // number. The point that ends a sentence, as in "You have 5.", doesn't.
        const bool goesOn =
            figure(after, 0) || (!after.empty() && (after[0] == '.' || after[0] == ',') && figure(after, 1));
        // A point, comma or minus directly before is enough here, so "234" isn't found in "1,234".
        const bool began =
            !before.empty() && (figure(before, at - 1) || std::string_view(".,-").find(before.back()) != before.npos);
        // The limits hold just for an end that is a digit. Words such as "OK" are found anywhere,
        // even inside a longer word.
        if (!(figure(words, 0) && began) && !(figure(words, words.size() - 1) && goesOn)) return true;
    }
    return false;
}

}  // namespace

// Keeps a reference, so the holder must outlive the condition.
Where in(const Node& holder) {
    return [&holder](const Node& node) { return holder.holds(&node); };
}

Where within(const Rect& area) {
    return [area](const Node& node) { return area.contains(middleOf(node)); };
}

// Measures each axis by itself: around a middle of (100, 50), a reach of 20 by 10 covers x from 80
// to 120 and y from 40 to 60. The middle is taken now and doesn't follow the node if it moves
// later.
Where near(const Node& other, Size reach) {
    const Point middle = middleOf(other);
    return within({middle.x - reach.width, middle.y - reach.height, 2 * reach.width, 2 * reach.height});
}

Point middleOf(const Node& node) {
    const Rect own = node.bounds(node);
    return node.toStage({own.x + own.width / 2, own.y + own.height / 2});
}

// Each holder's clip is in that holder's own coordinates, so the point is converted anew at each
// step up. Nodes that merely lie over this one aren't considered.
bool inSight(const Node& thing, Point ofStage) {
    for (const Node* node = &thing; node; node = node->parent())
        if (const auto clip = node->clipRect();
            !node->visible() || node->alpha() == 0 || (clip && !clip->contains(node->toOwn(ofStage))))
            return false;
    return Rect{0, 0, Stage::size.width, Stage::size.height}.contains(ofStage);
}

// The first node from the inside out that isn't fully opaque decides. If the node is opaque and
// its parent has an alpha of 0.05, the result is true; if all are opaque, it is false.
bool barelySeen(const Node& thing) {
    const Node* faint = &thing;
    while (faint && faint->alpha() == 1) faint = faint->parent();
    return faint && faint->alpha() <= 0.1;
}

// Signs are ignored, and a text without digits gives 0.
Money amountIn(std::string_view text) {
    Money amount = 0;
    for (const char figure : text)
        if (figure >= '0' && figure <= '9') amount = amount * 10 + (figure - '0');
    return amount;
}

std::string spaced(const std::vector<std::string>& words) {
    std::string line;
    for (const std::string& word : words) line += (line.empty() ? "" : " ") + word;
    return line;
}

std::vector<std::string> textsIn(const Node& node) {
    std::vector<std::string> texts;
    eachVisible<Text>(node, [&](const Text& text) { texts.push_back(text.text()); });
    return texts;
}

// If several visible texts share the place, the one visited last, which is the uppermost, wins.
std::string textAt(const Node& holder, const Area& place) {
    std::string found;
    eachVisible<Text>(holder, [&](const Text& text) {
        if (text.x() == place.x && text.y() == place.y) found = text.text();
    });
    return found;
}

// Finds each picture's name by its texture and takes the last character as the digit; a name that
// ends in "dot" stands for the point. Pictures from other packs than these two add nothing.
std::string writtenWith(const Score& figures) {
    std::string read;
    eachVisible<Image>(figures, [&](const Image& image) {
        for (const AssetManager* media : {&assets.lobbyAssetsManager, &assets.bonusAssetsManager})
            for (const auto& [name, picture] : media->pictures())
                if (picture == image.texture()) read += name.ends_with("dot") ? '.' : name.back();
    });
    return read;
}

// The storage folder is filled with settings that the server writes, so `server` must stay
// declared before `storage` in the class.
World::World(Stage& stage, std::string_view brand, Media media, std::uint64_t seed)
    : stage(stage),
      server({.brand = brand, .seed = seed, .clock = standin::Clock::Turned::byHand, .packs = packSource(media)}),
      storage(freshStorage(server, brand, media)),
      brand(brand) {
    Mixer::opensDevice = false;
    // The hook holds `this`, which is why the destructor has to remove it from a stage that lives
    // longer.
    stage.ticker().setHeldBack([this] { return server.clock().waiting(); });
    sendPostsInTurn(true);
    // The list is static and would still hold the addresses of the world before.
    browsed.clear();
    device::browser = [](const char* url) { return browsed.emplace_back(url), true; };
    restart();
}

void World::restart() {
    // There is no game yet when the constructor calls this.
    if (game) game->dispose();
    PopUps::of(stage).clear();  // the device closes the whole window
    // A disposed game is destroyed in the next tick, so this one must pass before the new game is
    // made. It isn't counted in `ticks`, and the server's clock stands still.
    stage.ticker().tick();
    game = &stage.root().make<Game>(brand, "live");
}

World::~World() {
    game->dispose();
    stage.ticker().tick();  // destroys the client
    stage.ticker().tick();  // drops a request that a lobby beneath the game made in the tick before
    stage.ticker().setHeldBack({});
    server.clock().stop();
    // The overload with an error code doesn't throw, and an exception that leaves a destructor
    // would end the process.
    std::error_code ignored;
    fs::remove_all(storage, ignored);
}

// The client moves first, then the server's clock, then the connections carry what is due. The
// checks come last, so they judge a finished tick, and what they throw leaves through run or
// runUntil.
void World::tick() {
    ticksAwaitWork ? stage.tick() : stage.ticker().tick();
    if (ticksAwaitWork)
        stage.ticker().awaitPendingWork(60);  // the stand-in must get the client's requests before time moves on
    // The time comes from the total count, so rounding doesn't add up. At 60 ticks a second, the
    // first three ticks end at 16, 33 and 50 ms.
    const auto now = std::chrono::milliseconds(++ticks * 1000 / ticksPerSecond);
    server.clock().advance(now - server.clock().now());
    connections.carry();
    listen();
    if (checksTexts) legibility.tick(stage.root());
    treasureCalls.tick();
    if (afterTick) afterTick();
}

void World::listen() {
    // Cleared before the early return, or the sounds of an older tick would still pass for new
    // ones.
    newSounds.clear();
    auto now = Mixer::ofDevice().playing();
    if (now == playing) return;
    // A sound played again on another channel counts as new. `playing` shares ownership of the
    // channels, so a new one can't get the address of an old one and be mistaken for it.
    for (const auto& channel : now)
        if (std::ranges::count(playing, channel) == 0) newSounds.push_back(channel->pcm->name);
    heard.insert(heard.end(), newSounds.begin(), newSounds.end());
    playing = std::move(now);
}

std::string_view World::walletOf(std::string_view screen) const {
    if (!brandOf(brand).wallets) return standin::mainWallet;
    if (const standin::Game* listed = standin::gameOf(screen)) return standin::walletOf(*listed);
    // The lobby lists all lotteries under one name, which isn't the screen's.
    return findGame(screen) ? standin::walletOf(*standin::gameOf(fourd::gameId)) : standin::mainWallet;
}

// Reads the account of the user that enterLobby logs in, even if a test has called login with
// another one.
Money World::balance(std::string_view screen) {
    const standin::Player mira{.user = "mira", .name = "", .password = ""};
    return server.balance(mira.account(walletOf(screen)));
}

// Three brands write hundredths, the others the bare number: -500 becomes "-5.00" or "-500". The
// sign is set aside first so that it isn't counted as a digit.
std::string World::written(Money amount) const {
    static constexpr std::string_view inHundredths[] = {"pellory", "tolvane_my_kiosk", "tolvane_th_kiosk"};
    std::string text = std::to_string(std::abs(amount));
    if (std::ranges::count(inHundredths, brand) > 0) {
        // Three digits leave one before the point: 5 becomes "005" and then "0.05".
        if (text.size() < 3) text.insert(0, 3 - text.size(), '0');
        text.insert(text.size() - 2, 1, '.');
    }
    return amount < 0 ? "-" + text : text;
}

std::string World::newsOf(std::string_view transaction, Money amount) const {
    return written(amount) + " " + langText(transaction) + langText("successful") + "!";
}

Money World::deposits() {
    Money sum = 0;
    server.withGameServer([&](const auto& games, auto) { sum = games.depositsOf("mira"); });
    return sum;
}

void World::run(double seconds) {
    for (int left = ticksOf(seconds); left > 0; --left) tick();
}

// Neither the stage nor the checks run here, but `ticks` grows as usual, so the next tick goes on
// from the right time.
void World::stall(double seconds) {
    stage.ticker().drop(seconds);
    // Goes in steps of at most a second, so that connections are served in between. At 60 ticks a
    // second, 150 ticks are split into 60, 60 and 30.
    for (int left = ticksOf(seconds); left > 0; left -= ticksPerSecond) {
        ticks += std::min(left, ticksPerSecond);
        server.clock().advance(std::chrono::milliseconds(ticks * 1000 / ticksPerSecond) - server.clock().now());
        connections.carry();
    }
}

// Asks before the first tick, so a condition that already holds costs no time, and once more at
// the end. The condition must therefore bear being asked again after it was true.
bool World::runUntil(const std::function<bool()>& reached, double seconds) {
    for (int left = ticksOf(seconds); left > 0 && !reached(); --left) tick();
    return reached();
}

void World::login(const std::string& user, const std::string& password) {
    // The result can be ignored: if the form doesn't come, the loop below finds no field and
    // throws.
    runUntil([this] { return find<TextInput>() != nullptr; }, 10);
    run(0.1);
    for (const auto& [masked, text] : {std::pair{false, user}, {true, password}}) {
        const bool secret = masked;
        Node* const input = find([secret](Node& node) {
            const auto* field = dynamic_cast<TextInput*>(&node);
            return field && field->masked() == secret;
        });
        if (!input) throw std::runtime_error("The login lacks a field");
        stage.tap(*input);
        run(0.05);
        // Selects what the field already holds, so that the typed text replaces it.
        stage.pressKey({.key = Key::all});
        stage.pressKey({.text = text});
        run(0.05);
    }
    // The password field was tapped last, so it is the one that gets this key.
    stage.pressKey({.key = Key::enter});
    run(0.05);
}

bool World::enterLobby() {
    login("mira", "mira888");
    const bool there = runUntil([this] { return screen() == brandOf(brand).lobbyId; }, 30);
    run(1);
    return there;
}

// Returns a reference, so the empty id for the time before there is a navigator has to be static.
const std::string& World::screen() const {
    static const std::string none;
    return global.lobbyNav ? global.lobbyNav->shownId() : none;
}

// An empty `place` is no limit, and an empty function must not be called.
Node* World::find(const std::function<bool(Node&)>& wanted, const Where& place) const {
    return search(stage.root(), [&](Node& node) { return wanted(node) && (!place || place(node)); });
}

Node* World::textNode(std::string_view words, const Where& place) const {
    // A word that the language file lacks is an empty string, and every text would contain that.
    if (words.empty()) return nullptr;
    // The lambda hides the free function of the same name, hence the `::` in its body.
    const auto holds = [&](Node& node) {
        const auto* text = dynamic_cast<Text*>(&node);
        return text && ::holds(text->text(), words) && inSight(node, middleOf(node));
    };
    return find(holds, place);
}

// Several packs may have the same key. If one pack's picture isn't on the screen, the search goes
// on in the next pack.
Node* World::pictureNode(std::string_view key, const Where& place) const {
    for (const AssetManager* media : {&assets.lobbyAssetsManager, &assets.assetsManager, &assets.gameAssetsManager,
                                      &assets.fourD_AssetsManager, &assets.bonusAssetsManager}) {
        if (!media->has(key)) continue;
        const auto shows = [picture = media->texture(key)](Node& node) {
            const auto* image = dynamic_cast<Image*>(&node);
            return image && image->texture() == picture && inSight(node, middleOf(node));
        };
        if (Node* found = find(shows, place)) return found;
    }
    return nullptr;
}

bool World::sees(std::string_view words, const Where& place) const { return textNode(words, place); }
bool World::shows(std::string_view picture, const Where& place) const { return pictureNode(picture, place); }
bool World::showsWaiting() const {
    const auto frames = assets.of(spinner.pack).frames(spinner.prefix);
    return find([&](Node& node) {
        const auto* clip = dynamic_cast<Clip*>(&node);
        return clip && std::ranges::count(frames, clip->texture()) > 0;
    });
}
bool World::hears(std::string_view sound) const { return std::ranges::count(heard, sound) > 0; }

// The header of a game is asked first because a lobby may still lie beneath the game. The lobby's
// own balance is drawn with digit pictures, put in a bar, or found at the place that the brand's
// skin names.
std::string World::balanceShown() const {
    const BrandSkins& skins = *brandOf(brand).skins;
    if (const auto* header = find<game_header>()) return textAt(*header, skins.header->balance.at);
    if (const auto* figures = find<Score>(); figures && skins.roomLobby) return writtenWith(*figures);
    if (const auto* bar = find<MoneyBar>()) return textsIn(*bar).front();
    const Node* lobby = global.lobbyNav->shownScreen();
    if (!lobby) return "";
    return textAt(*lobby, skins.tileLobby     ? skins.tileLobby->balance.at
                          : skins.tabbedLobby ? skins.tabbedLobby->user.balance.at
                                              : skins.stackedLobby->bar.balance.at);
}

bool World::tap(std::string_view words) { return tapAround(textNode(words)); }

bool World::tapPicture(std::string_view key) { return tapAround(pictureNode(key)); }

void World::tapOn(Point at, int taps, double apart) {
    for (int tap = 0; tap < taps; ++tap) {
        // Press and release fall into the same tick. The pause follows the last tap too, so a
        // single tap also lets `apart` seconds pass.
        stage.press(at);
        stage.release();
        run(apart);
    }
}

// Taps the node or, if the node takes no touches, the nearest node around it that does.
bool World::tapAround(Node* node) {
    // Must be asked before the tap, which may close the pop-up.
    const bool covered = !PopUps::of(stage).empty();
    while (node && !stage.tap(*node)) node = node->parent();
    if (node) run(0.1);
    // At first the controls beneath the closed pop-up take no touches.
    if (covered && PopUps::of(stage).empty()) run(0.4);
    return node != nullptr;
}
