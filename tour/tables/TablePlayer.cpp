/*
 * Plays a betting table through its screen, by finding widgets in the table's layers and touching
 * them as a player would. Presses end in `run`, which lets time pass and checks in every tick that
 * total bet, balance and chips agree, so a fault shows up during the touch that causes it. The
 * reading methods take their values from what is drawn, and some check it on the way, such as a
 * clock's colour or a button's name; `balance` asks the ledger instead. The game must have been
 * entered and its rules closed before bets can be placed.
 */
#include "tour/tables/TablePlayer.h"

#include "client/assets.h"
#include "client/global.h"
#include "client/widget/game_header.h"
#include "engine/display/Clip.h"
#include "engine/ui/Button.h"
#include "operator/SharedTable.h"
#include "records/Brand.h"
#include "records/skins/BrandSkins.h"
#include "tour/reading.h"
#include "tour/tiles.h"

#include <algorithm>
#include <stdexcept>

void TablePlayer::enter() {
    must(enterByTile(world, spec.id), "its tile is out of reach");
    must(world.runUntil([&] { return world.find<tables::BetAreas>() != nullptr; }, 60), "the game doesn't open");
    world.run(0.5);
}

void TablePlayer::enterAt(int second) {
    const auto due = [&] {
        // Dividing by one second gives the whole seconds since the round began, so a single number
        // can be compared. Entering takes time as well, so the table opens somewhat later than
        // `second`.
        return standin::SharedTable::intoRound(tourTable, world.server.clock().now()) / std::chrono::seconds(1) ==
               second;
    };
    world.runUntil(due, 60);
    enter();
}

void TablePlayer::closeRules() {
    // Does nothing if no rules are open, so it can be called at any time.
    if (world.find<tables::RulesGuide>()) must(world.tapPicture(spec.guide.back.up.key), "the rules can't be closed");
}

void TablePlayer::startPlaying(const std::function<void(TablePlayer&)>& meanwhile) {
    closeRules();
    must(awaitBets(meanwhile), "betting doesn't open");
    // While the rules close, the controls beneath them take no touches.
    world.runUntil([&] { return world.stage.reachable(*bar().children().back()); }, 0.5);
}

// Waits until the player can bet. At a shared table the countdown must run, too.
bool TablePlayer::awaitBets(const std::function<void(TablePlayer&)>& meanwhile) {
    const auto open = [&] {
        // Called before the test, so it also sees the tick in which betting opens.
        if (meanwhile) meanwhile(*this);
        return betting() && (!spec.clock || secondsLeft() > 0);
    };
    return world.runUntil(open, 40);
}

bool TablePlayer::tryToPress(tables::ButtonAct act) {
    Node* button = bar().button(act);
    // A missing or covered button is an ordinary answer here and returns false. Only a button with
    // the wrong name throws.
    if (!button || !world.stage.reachable(*button)) return false;
    must(says(*button, act), "a button bears another name than its action has");
    world.stage.tap(*button);
    // These two end the betting or clear an old round, so total and balance needn't change
    // together. The plain `world.run` lets time pass without the checks of `run`.
    act == tables::ButtonAct::commit || act == tables::ButtonAct::next ? world.run(0.1) : run(0.1);
    return true;
}

// Whether this is the button for `act`, by its label or, if the words are painted, by its picture.
bool TablePlayer::says(const Node& button, tables::ButtonAct act) const {
    using enum tables::ButtonAct;
    static const std::map<tables::ButtonAct, std::vector<std::string>> names{
        {clear, {"clear", "btnClear"}}, {rebet, {"rebet", "btnRebet"}},
        {doubled, {"double"}},          {next, {"next"}},
        {automatic, {"auto"}},          {commit, {"spin", "deal", "confirm", "btnDeal", "btnStart"}}};
    const auto words = textsIn(button);
    return std::ranges::any_of(names.at(act), [&](const std::string& name) {
        // A button without text is recognised by its picture. `has` comes first, so that only
        // names that exist as game pictures are looked up; where there is text, the first one must
        // be the translated name.
        return words.empty() ? assets.gameAssetsManager.has(name) && find(button, {name, Media::Game})
                             : words.front() == langTranslate(name);
    });
}

void TablePlayer::press(tables::ButtonAct act) {
    // Gives a button half a second to become reachable, for example after an animation, before the
    // press must succeed.
    if (Node* button = bar().button(act)) world.runUntil([&] { return world.stage.reachable(*button); }, 0.5);
    must(tryToPress(act), "a button of the bar is out of reach");
}

std::set<tables::ButtonAct> TablePlayer::aliveButtons() const {
    std::set<tables::ButtonAct> alive;
    for (const tables::TableButton& wanted : spec.bar.buttons) {
        Node& button = *bar().button(wanted.act);
        // An untinted, visible button counts as alive. It must then also take touches, and a
        // tinted or hidden one must not.
        const bool looksAlive = button.visible() && button.tone() == Tone{};
        must(looksAlive == world.stage.reachable(button),
             "a button of the bar looks alive and isn't, or is and doesn't");
        if (looksAlive) alive.insert(wanted.act);
    }
    return alive;
}

void TablePlayer::draw() {
    // Before the confirmation the ledger still holds the new stakes while the header doesn't, so
    // the difference is what the message must name. It has to be read before the press.
    const Money added = spec.clock ? balance() - shown() : 0;
    // NEXT is offered only while nothing is bet, so if it can be pressed it comes before the
    // button that draws.
    if (!tryToPress(tables::ButtonAct::next)) press(tables::ButtonAct::commit);
    if (!spec.clock) return must(!betting(), "the bets aren't drawn");
    must(world.sees(langText("betsuccessful") + ": " + world.written(added)) && world.tap("OK"),
         "the bets aren't confirmed, or the message names others");
}

void TablePlayer::place(std::string_view area, int chips) {
    // Each chip is a short touch of its own; a count of 0 or less places nothing.
    for (; chips > 0; --chips) touch(area, 0.05);
}

void TablePlayer::hold(std::string_view area) { touch(area, 0.5); }

void TablePlayer::touch(std::string_view id, double seconds) {
    const tables::BetArea* area = areas().find(id);
    must(area != nullptr, "there is no area " + std::string(id));
    const Rect box = area->bounds(world.stage.root());
    tapAt({box.x + box.width / 2, box.y + box.height / 2}, seconds);
}

void TablePlayer::tapAt(Point at, double seconds) {
    world.stage.press(at);
    run(seconds);
    world.stage.release();
    run(0.2);
}

// In every tick the total must equal the bets on the table, and the balance must be what these have left.
void TablePlayer::run(double seconds) const {
    // Taken once at the start. If betting was closed then, the call only lets time pass.
    const bool open = betting();
    const auto total = [this] { return amountIn(bar().totalField().text()); };
    const auto lying = [this] {
        Money sum = 0;
        for (const tables::BetArea* area : areas().all()) sum += area->bet.amount();
        return sum;
    };
    const bool scattered = std::ranges::any_of(areas().all(), &tables::BetArea::scattered);
    const Node* next = bar().button(tables::ButtonAct::next);
    // `all` is the sum at the start and must stay the same: 10000 and 0 may become 9500 and 500.
    // The function returns false throughout, so that `runUntil` uses up the whole time and checks
    // each tick.
    const auto judge = [&, all = open ? shown() + total() : 0] {
        if (!open) return false;
        must(shown() + total() == all, "total bet and balance don't change together");
        // Where chips are scattered, the areas' amounts don't have to add up to the total, so only
        // the sum with the balance is checked.
        must(scattered || total() == lying(), "the total bet isn't what lies on the table");
        must(!next || !next->visible() || total() == 0, "NEXT is offered though the player has bet");
        return false;
    };
    world.runUntil(judge, seconds);
}

void TablePlayer::close(Node& overlay) {
    // The tap may destroy the overlay, so a link is kept that then gives null. The overlay's last
    // child is taken as the control that closes it.
    const NodeLink link(&overlay);
    world.stage.tap(*overlay.children().back());
    world.run(0.1);
    must(!link.get(), "an overlay can't be closed");
}

tables::BetTable& TablePlayer::table() const {
    // The table is remembered between calls and searched for again only when the link has become
    // empty, as after leaving and entering again.
    if (!screen.get()) screen = NodeLink(world.find<tables::BetTable>());
    must(screen.get() != nullptr, "the table is gone");
    return static_cast<tables::BetTable&>(*screen.get());
}

tables::BetAreas& TablePlayer::areas() const {
    return dynamic_cast<tables::BetAreas&>(*layer(tables::Layer::areas).children().front());
}

tables::BottomBar& TablePlayer::bar() const {
    return dynamic_cast<tables::BottomBar&>(*layer(tables::Layer::bar).children().front());
}

int TablePlayer::secondsLeft() const {
    const auto texts = textsIn(layer(tables::Layer::rings));
    // All clocks must agree before the first one is read. The colour follows from the number: 11
    // is green, 10 and 6 are orange, 5 is red.
    must(std::ranges::count(texts, texts.front()) == std::ssize(texts), "two clocks show different seconds");
    const int left = std::atoi(texts.front().c_str());
    const std::string colour = left > 10 ? "green" : left > 5 ? "orange" : "red";
    const auto ring = assets.lobbyAssetsManager.frames("circle_" + colour + "_");
    eachVisible<Clip>(layer(tables::Layer::rings), [&](const Clip& sweep) {
        // The ring isn't checked once betting is closed or the time has run out.
        must(!betting() || left == 0 || std::ranges::count(ring, sweep.texture()) > 0,
             "a clock isn't " + colour + " at " + texts.front());
    });
    return left;
}

// Whether a button looks lit. AUTO is lit when it is on, and DEAL when there is a bet.
bool TablePlayer::lit(tables::ButtonAct act) const {
    // The result of the search is used directly, so `act` must be among the buttons of this
    // table's bar.
    const auto& button = *std::ranges::find(spec.bar.buttons, act, &tables::TableButton::act);
    return dynamic_cast<const Button&>(*bar().button(act)).look().up.picture == texture(button.on);
}

Money TablePlayer::chosenChip() const {
    // The bar's last child shows the chosen chip. The chip in the tray with the same label must
    // have the same picture, or the bar would show a value in a wrong colour.
    const auto& chosen = dynamic_cast<const Button&>(*bar().children().back());
    for (const auto& part : layer(tables::Layer::tray).children().front()->children())
        if (const auto* chip = dynamic_cast<const Button*>(part.get()); chip && chip->label() == chosen.label())
            must(chip->look().up.picture == chosen.look().up.picture, "the chosen chip has another's colour");
    return amountIn(chosen.label());
}

bool TablePlayer::sees(const Art& notice) const {
    return find(layer(tables::Layer::notice), tables::pictureOf(notice));
}

bool TablePlayer::betting() const { return areas().touchable(); }

const HeaderSkin& TablePlayer::header() const { return *brandOf(global.country).skins->header; }

Node& TablePlayer::backButton() const {
    for (const auto& part : layer(tables::Layer::header).children())  // the first button of the header leads back
        if (dynamic_cast<PictureButton*>(part.get()) || dynamic_cast<Button*>(part.get())) return *part;
    throw std::runtime_error("the header has no buttons");
}

bool TablePlayer::mayLeave() const { return world.stage.reachable(backButton()); }

bool TablePlayer::headerShowsWaiting() const {
    const auto turnsInHeader = [](Node& node) {
        // Only a clip that sits directly in the header counts, so moving pictures elsewhere on the
        // table aren't mistaken for it.
        return dynamic_cast<Clip*>(&node) && dynamic_cast<game_header*>(node.parent());
    };
    return world.find(turnsInHeader) != nullptr;
}

Money TablePlayer::lyingOn(std::string_view area) const { return areas().find(area)->bet.amount(); }
// This is the amount in the header, which falls as chips are placed. The ledger's balance below
// may differ from it until the bets are sent.
Money TablePlayer::shown() const { return balanceInHeader(world); }
Money TablePlayer::balance() const { return world.balance(spec.id); }

std::vector<std::string> TablePlayer::picturesIn(const Node& node, const std::vector<std::string>& amongKeys) const {
    std::vector<std::string> keys;
    eachVisible<Image>(node, [&](const Image& image) {
        // A picture that is visible twice is listed twice, in the order in which the images are
        // visited.
        for (const std::string& key : amongKeys)
            if (image.texture() == assets.gameAssetsManager.texture(key)) keys.push_back(key);
    });
    return keys;
}

const Node* TablePlayer::find(const Node& in, const Picture& picture) const {
    const Node* found = nullptr;
    const Texture wanted = texture(picture);
    // Goes on after a match, so of several equal pictures the one visited last is returned, and
    // null if there is none.
    eachVisible<Image>(in, [&](const Image& image) { found = image.texture() == wanted ? &image : found; });
    return found;
}
