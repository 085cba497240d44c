// The client and the operator's stand-in in one process. Both use one clock, which only moves on when a test lets it,
// so a run is the same on every machine.
#pragma once

#include "client/Game.h"
#include "engine/display/Stage.h"
#include "engine/text/Text.h"
#include "operator/Operator.h"
#include "records/skins/Picture.h"
#include "tour/Legibility.h"
#include "tour/MemoryConnections.h"
#include "tour/TreasureCallJudge.h"

#include <filesystem>
#include <functional>
#include <memory>
#include <optional>
#include <stdexcept>
#include <string>
#include <string_view>
#include <vector>

class Score;
struct Channel;

// A condition that limits a search to a part of the screen, so that the right text or picture in a wrong place isn't
// found.
using Where = std::function<bool(const Node&)>;
Where in(const Node& holder);              // nodes inside this panel or box
Where within(const Rect&);                 // nodes whose middle lies in this part of the stage
Where near(const Node&, Size reach);       // nodes whose middle is at most `reach` away from the middle of this node
Point middleOf(const Node&);               // in the stage's coordinates
bool inSight(const Node&, Point ofStage);  // whether this point of the node is neither cut off nor faded away
// Whether the node, or one that holds it, has nearly faded away or has just begun to appear.
bool barelySeen(const Node&);

Money amountIn(std::string_view text);  // the number that all digits of the text make: 123450 for "1,234.50"
// Throws if `held` is false; `otherwise` says what is wrong.
inline void must(bool held, const std::string& otherwise) {
    if (!held) throw std::runtime_error(otherwise);
}

std::string spaced(const std::vector<std::string>& words);

// Visits all visible nodes of a kind in this node, from the lowest to the topmost.
template <class Kind, class Visitor>
void eachVisible(const Node& node, const Visitor& visit) {
    if (!node.visible()) return;
    if (const auto* wanted = dynamic_cast<const Kind*>(&node)) visit(*wanted);
    for (const auto& child : node.children()) eachVisible<Kind>(*child, visit);
}
std::vector<std::string> textsIn(const Node&);
// The number that the pictures of the digits make. It differs from the score's value if the client draws wrong digits.
std::string writtenWith(const Score&);
// The visible text that was put exactly at this place; "" if there is none.
std::string textAt(const Node& holder, const Area& place);

class World {
public:
    // The client starts at once, with an empty local storage. Blank media cost nothing to draw.
    enum class Media { drawn, blank };
    World(Stage&, std::string_view brand, Media = Media::drawn, std::uint64_t seed = 1);
    ~World();

    void run(double seconds);
    bool ticksAwaitWork = true;  // whether each tick waits for requests and loading files; benchmarks don't
    void stall(double seconds);  // the client stands still while the stand-in's time goes on
    // Returns false if `reached` didn't become true within that time.
    bool runUntil(const std::function<bool()>& reached, double seconds);

    void login(const std::string& user, const std::string& password);  // fills in the form as soon as it is there
    bool enterLobby();  // logs the usual player in, and waits until the lobby has settled; false: it doesn't come
    // The wallet that pays for the bets on this screen; the main wallet if nothing is played there.
    std::string_view walletOf(std::string_view screen) const;
    // The balance of `walletOf(screen)` in the stand-in's ledger.
    Money balance(std::string_view screen);
    // The amount as this brand's players must read it, written without the client's own code.
    std::string written(Money) const;
    // The lobby's message about a transaction, such as a "topup".
    std::string newsOf(std::string_view transaction, Money) const;
    Money deposits();  // the player's money at the game server's tables
    void restart();    // the client ends and starts again on the same device

    // Called after every tick. Throws when the screen shows something that it must never show.
    std::function<void()> afterTick;
    bool checksTexts = false;         // true: throws when the player can't read a text
    TreasureCallJudge treasureCalls;  // a check that games let their player be called to the treasure box

    // What the player hears, sees and touches.
    const std::string& screen() const;   // its id
    std::vector<std::string> heard;      // the sounds that have begun, in turn, since this list was last cleared
    std::vector<std::string> newSounds;  // the sounds that have begun in the latest tick
    Node* find(const std::function<bool(Node&)>& wanted, const Where& = {}) const;
    template <class T>
    T* find() const {
        return dynamic_cast<T*>(find([](Node& node) { return dynamic_cast<T*>(&node) != nullptr; }));
    }
    // Whether a visible text contains these words, and not as part of a longer number.
    bool sees(std::string_view words, const Where& = {}) const;
    bool shows(std::string_view picture, const Where& = {}) const;
    bool showsWaiting() const;
    bool hears(std::string_view sound) const;  // it has begun since `heard` was last cleared
    std::string balanceShown() const;          // that of the open game; without a game, that of the lobby
    bool tap(std::string_view words);          // taps the control that bears these words
    bool tapPicture(std::string_view key);
    void tapTwice(Point at) { tapOn(at, 2, 0.2); }
    // The taps of a player who doesn't look; `apart`: seconds between two taps.
    void tapOn(Point, int taps, double apart);

    Stage& stage;
    standin::Operator server;
    MemoryConnections connections{server};
    static inline std::vector<std::string> browsed;  // the addresses that the client wanted to open in a browser

private:
    void tick();
    void listen();
    Node* textNode(std::string_view words, const Where& = {}) const;
    Node* pictureNode(std::string_view key, const Where& = {}) const;
    bool tapAround(Node*);

    const std::filesystem::path storage;
    const std::string brand;
    Game* game = nullptr;
    std::int64_t ticks = 0;
    Legibility legibility;
    std::vector<std::shared_ptr<const Channel>> playing;
};
