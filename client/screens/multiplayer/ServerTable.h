// What every table on the game server does alike: it connects, lets the player buy in, tells its rules, and is left.
//
// Each event brings the whole table as the player may know it. A game shows that, and lets the event choose how.
#pragma once

#include "client/screens/multiplayer/TableConnection.h"
#include "client/widget/multiplayer/BuyIn.h"
#include "engine/motion/Steps.h"

namespace multiplayer {

class ServerTable : public Node {
public:
    explicit ServerTable(const HostSpec&);

    const Json& told() const { return field(shown.data, "table"); }  // for whoever checks what is shown against it
    bool inHand() const { return newest.playing; }
    bool keepsPlayer() const { return inHand() || table().playing || reading.pending(); }

protected:
    // Reads what only this game has, once for each event: the match, what the player may do in his turn, and the event
    // itself.
    virtual void read(const Fields& match, const Fields& legal, const Fields& event) = 0;
    virtual void heard(const Event&) = 0;
    virtual double holdOf(const Event&) const { return 0; }  // seconds until the next event is shown
    // Called as soon as an event of the player's own comes: it may answer what he has pressed, which mustn't wait until
    // all events before it have been shown. `heard` gets it in its turn all the same.
    virtual void answered(const Event&) {}
    virtual void refused(const std::string& error);  // as soon as a refusal comes
    virtual void backgroundTouched() {}
    virtual bool mayLeave() const { return true; }  // by the back button
    // Puts pictures above the rules' text; returns how much of the room they take.
    virtual double putGuide(Node& /*panel*/, const Area& /*room*/) { return 0; }

    const TableState& table() const { return shown.table; }  // as the event that is shown told it
    int mySeatIndex() const { return table().seat; }
    bool myTurn() const { return table().myTurn; }

    // These tell of the player himself, as the latest event told it.
    bool playedFor() const { return entryOf(newest.seats, newest.seat).status == Presence::playedFor; }
    bool mustBuy() const { return newest.offer && newest.offer->until > 0; }
    bool mustQuit() const { return sentAway == news::mustQuit; }

    void present(const Event&);  // also an event of the table's own making
    void act(Json move);         // a move in the turn that was told last
    void send(std::string_view event, Json data = Json::object()) { connection.send(event, std::move(data)); }
    void showBuy(int seatindex = 0);  // shows the standing offer; one with a time limit comes up by itself
    void askToLeave();
    void leave(std::string_view reason = {});  // once; the reason is told over the lobby

    void playMusic(std::string_view name);  // in place of any other
    Spot centre() const { return {spec.extent().width / 2, spec.extent().height / 2}; }

    const HostSpec& spec;
    Node& scene;                  // of the game's own: above the background, below the menu and all dialogs
    double secondsBeforeBuy = 0;  // after a settlement, so that it can be seen; also before the player is sent away

    void build() override;
    void touched(std::span<const Touch>) override;

private:
    void noticeSleep();
    void receive(const Message&);
    void offerBuy(const Event&);
    void putMenu();
    void showRules();
    void withdrawQuestion();
    void cutOff(const std::string& reason);

    Scope visit{scope()};  // ends when the player leaves
    Scope connecting{visit}, offering{visit}, answering{visit};
    TableConnection connection{visit};
    Steps events{visit};
    int unseen = 0;       // events that wait in `events`
    Clock::Call reading;  // the player still reads how his hand has ended
    Moment sleptBefore;
    Message shown;
    TableState newest;
    std::string music;
    PictureButton* back = nullptr;
    NodeLink question;  // whether the player wants to leave
    BuyIn* buyIn = nullptr;
    bool buying = false;   // the player has asked to buy in, and has no answer yet
    std::string sentAway;  // the event that sends the player away
};

// What a game's file in games/ defines, under its id.
using TableMaker = std::unique_ptr<ServerTable> (*)(const HostSpec&);
template <class Game>
std::unique_ptr<ServerTable> tableOf(const HostSpec& spec) {
    return std::make_unique<Game>(spec);
}

}  // namespace multiplayer
