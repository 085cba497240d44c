// The base class of all tables on the game server: the connection, buying in, the page of rules, and leaving.
//
// With each event the server sends the state of the whole table, as far as the player may know it. A game always shows
// this state; the event only decides which animations and sounds are played.
#pragma once

#include "client/screens/multiplayer/TableConnection.h"
#include "client/widget/multiplayer/BuyIn.h"
#include "engine/motion/Steps.h"

namespace multiplayer {

class ServerTable : public Node {
public:
    explicit ServerTable(const MultiplayerSpec&);

    const Json& shownTable() const { return field(shown.data, "table"); }  // as the server sent it
    bool inHand() const { return newestTable.playing; }
    bool keepsPlayer() const { return inHand() || table().playing || readingResult.pending(); }
    virtual bool playsAgainstTime() const { return keepsPlayer(); }  // see `Screen`

protected:
    // Reads the game's own part of a message, once for each event: the match, the moves that the player may make, and
    // the event's data.
    virtual void read(const Fields& match, const Fields& legal, const Fields& event) = 0;
    virtual void showEvent(const Event&) = 0;
    virtual double secondsToShow(const Event&) const { return 0; }  // seconds until the next event is shown
    // Called as soon as an event about the player's own seat arrives. The event may be the reply to a button, which the
    // player must see at once. `showEvent` gets the same event later, when all events before have been shown.
    virtual void ownEventArrived(const Event&) {}
    virtual void refused(const std::string& error);  // called as soon as a refusal arrives
    virtual void backgroundTouched() {}
    virtual bool mayLeave() const { return true; }  // whether the back button works now
    // Whether the hand can still cost the player something, or bring him something. Called only while he plays one.
    virtual bool hasStake() const { return true; }
    // Puts pictures above the text of the rules, and returns the height that they take.
    virtual double putGuide(Node& /*panel*/, const Area& /*room*/) { return 0; }

    const TableState& table() const { return shown.table; }  // the state of the table that is shown now
    int mySeatIndex() const { return table().seat; }
    bool myTurn() const { return table().myTurn; }
    // The player has moved in this turn, and the table doesn't show yet what came of that.
    bool awaitsReply() const { return unansweredTurn == table().turn.id; }

    // The player's own state according to the latest event, even if that isn't shown yet.
    bool playedFor() const { return entryOf(newestTable.seats, newestTable.seat).status == Presence::playedFor; }
    bool mustBuy() const { return newestTable.offer && newestTable.offer->until > 0; }
    bool mustQuit() const { return dismissedBy == news::mustQuit; }

    void present(const Event&);  // a game may also pass an event that it has made itself
    void sendMove(Json move);    // sends a move for the turn that is shown
    void send(std::string_view event, Json data = Json::object()) { connection.send(event, std::move(data)); }
    // Shows the server's offer to buy in; offers with a time limit are shown automatically.
    void showBuy(int seatindex = 0);
    void askToLeave();
    void closeRules() { withdraw(rules); }     // they hide the whole table
    void leave(std::string_view reason = {});  // works once; the lobby shows the reason

    void playMusic(std::string_view name);  // stops all other music
    Spot centre() const { return {spec.extent().width / 2, spec.extent().height / 2}; }

    const MultiplayerSpec& spec;
    Node& scene;  // for the game's own nodes: above the background, below the menu and all dialogs
    // How many seconds a settlement is visible before the player is asked to buy in, or must leave.
    double secondsBeforeBuy = 0;

    void build() override;
    void touched(std::span<const Touch>) override;

private:
    void noticeSleep();
    void receive(const Message&);
    void offerBuy(const Event&);
    void putMenu();
    void showRules();
    bool resultCounts() const;
    void updateQuestion();
    void withdraw(const NodeLink& dialog);
    void cutOff(const std::string& reason);

    Scope visitScope{scope()};  // ends when the player leaves
    Scope connectingScope{visitScope}, offerScope{visitScope}, replyScope{visitScope};
    TableConnection connection{visitScope};
    Steps events{visitScope};
    int unseenEvents = 0;       // how many events wait in `events`
    Clock::Call readingResult;  // runs while the player still reads the result of the hand
    Moment sleptBefore;
    Message shown;
    TableState newestTable;
    std::string music;
    PictureButton* back = nullptr;
    NodeLink rules;                     // their open page
    NodeLink leaveQuestion;             // the open dialog that asks whether the player wants to leave
    bool warned = false;                // it says that the hand's result counts
    std::optional<int> unansweredTurn;  // see `awaitsReply`
    BuyIn* buyIn = nullptr;
    bool buying = false;      // the player has asked to buy in, and no reply has come yet
    std::string dismissedBy;  // the event that sends the player away; empty: none
};

// Each file in games/ defines one of these, named after the game's id.
using TableMaker = std::unique_ptr<ServerTable> (*)(const MultiplayerSpec&);
template <class Game>
std::unique_ptr<ServerTable> tableOf(const MultiplayerSpec& spec) {
    return std::make_unique<Game>(spec);
}

}  // namespace multiplayer
