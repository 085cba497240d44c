// The client and the operator's stand-in in one process, on one clock that is turned by hand, so that a run is the same
// on every machine.
#pragma once

#include "client/Game.h"
#include "engine/display/Stage.h"
#include "engine/text/Text.h"
#include "operator/Operator.h"
#include "records/skins/Picture.h"
#include "tour/CallJudge.h"
#include "tour/Legibility.h"
#include "tour/MemoryLines.h"

#include <filesystem>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

class Score;
struct Channel;

// Limits a search to a part of the screen, so that the right text or picture in a wrong place isn't found.
using Where = std::function<bool(const Node&)>;
Where in(const Node& holder);              // inside this panel or box
Where within(const Rect&);                 // whose middle lies in this part of the stage
Where near(const Node&, Size reach);       // whose middle is at most `reach` away from the middle of this node
Point middleOf(const Node&);               // on the stage
bool inSight(const Node&, Point ofStage);  // whether this point of the node is neither cut off nor faded away
// Whether the node, or one that holds it, has nearly faded away or has just begun to appear.
bool barelySeen(const Node&);

Money amountIn(std::string_view text);  // the number that all its digits make: 123450 for "1,234.50"
std::string spaced(const std::vector<std::string>& words);

// Visits all visible nodes of a kind in this node, from the lowest to the topmost.
template <class Kind, class Visitor>
void eachVisible(const Node& node, const Visitor& visit) {
    if (!node.visible()) return;
    if (const auto* wanted = dynamic_cast<const Kind*>(&node)) visit(*wanted);
    for (const auto& child : node.children()) eachVisible<Kind>(*child, visit);
}
std::vector<std::string> textsIn(const Node&);
// The number that the pictures of the digits make, which shows if the client draws others than it should.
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
    bool waits = true;           // whether each tick waits for requests and loading files; benchmarks don't
    void stall(double seconds);  // the client sleeps, and the stand-in's time goes on
    bool runUntil(const std::function<bool()>& reached, double seconds);  // false: it wasn't reached within that time

    void login(const std::string& user, const std::string& password);  // fills in the form as soon as it is there
    std::string_view walletOf(std::string_view screen) const;  // the main one for a screen on which nothing is played
    // The balance, in the stand-in's ledger, of the wallet that pays for the bets on this screen.
    Money balance(std::string_view screen);
    std::string written(Money) const;  // as this brand's players must read it, without the client's own code for it
    Money deposits();                  // the player's money at the game server's tables
    void restart();                    // the client ends and starts again on the same device

    // Is called after every tick, and throws when the screen shows something that it never may.
    std::function<void()> watch;
    bool reads = false;  // true: throws when the player can't read a text
    CallJudge calls;     // finds a game that never lets its player be called to a treasure box

    // What the player hears, sees and touches.
    const std::string& screen() const;  // its id
    std::vector<std::string> heard;     // the sounds that have begun, in turn, since this list was last cleared
    std::vector<std::string> begun;     // the sounds that have begun in the latest tick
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
    std::string balanceShown() const;          // over the game or, without one, in the lobby
    bool tap(std::string_view words);          // taps the control that bears these words
    bool tapPicture(std::string_view key);
    void tapTwice(Point at) { tapOn(at, 2, 0.2); }
    void tapOn(Point, int taps, double apart);  // as a player does who doesn't look; `apart`: seconds from tap to tap

    Stage& stage;
    standin::Operator server;
    MemoryLines lines{server};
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
