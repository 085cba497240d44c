// What every table on the game server does alike: it connects, lets the player buy in, tells its rules, and is left.
//
// Each event brings the whole table as he may know it. A game shows that, and lets the event choose how.
#pragma once

#include "client/screens/multiplayer/TableConnection.h"
#include "client/widget/multiplayer/BuyIn.h"
#include "engine/motion/Steps.h"

namespace multiplayer {

class ServerTable : public Node {
public:
    explicit ServerTable(const HostSpec&);

    const Json& table() const { return table_; }  // as the event that is shown told it
    int mySeatIndex() const { return int(numberOf(field(table(), "seatindex"))); }
    const Json& ownSeat() const { return entryOf(field(table(), "seats"), mySeatIndex()); }
    bool myTurn() const { return table().contains("legal"); }
    // He has let his time run out, and hasn't said that he is back.
    bool playedFor() const { return numberOf(field(ownSeat(), "status")) < 0; }

protected:
    virtual void heard(const std::string& event, const Json& data) = 0;
    virtual double holdOf(const std::string& /*event*/, const Json& /*data*/) const {
        return 0;
    }  // seconds until the next
    virtual void backgroundTouched() {}
    virtual void refused(const std::string& error);
    virtual bool mayLeave() const { return true; }  // by the back button
    // Pictures above the rules' text; how much of the room they take.
    virtual double putGuide(Node& /*panel*/, const Area& /*room*/) { return 0; }

    void present(const std::string& event, const Json& data);  // also one of its own making, on the same table
    void act(Json move);                                       // in the turn that was told last
    void send(std::string_view event, Json data = Json::object()) { connection.send(event, std::move(data)); }
    void showBuy(int seatindex = 0);  // the standing offer; one with a time comes up by itself
    bool mustBuy() const { return numberOf(field(table(), "buy", "timeout")) > 0; }
    bool mustQuit() const { return sentAway == "mustquit"; }  // known at once, before that event is shown
    void catchUp();  // the table's times count from now, no longer from when they were told
    void askToLeave();
    void leave(std::string_view reason = {});  // once; the reason is told over the lobby

    void playMusic(std::string_view name);  // in place of any other
    Spot centre() const { return {spec.extent().width / 2, spec.extent().height / 2}; }

    const HostSpec& spec;
    Node& scene;                  // of the game's own: above the background, below the menu and all dialogs
    double secondsBeforeBuy = 0;  // after a settlement, so that it can be seen; also before he is sent away

    void build() override;
    void touched(std::span<const Touch>) override;

private:
    void receive(const std::string& event, const Json& data);
    void followOffer(const std::string& event);
    void putMenu();
    void showRules();

    Scope visit{scope()};  // ends with leaving
    Scope connecting{visit}, asking{visit}, offering{visit};
    TableConnection connection{visit};
    Steps events{visit};
    Json table_;
    std::string music;
    Buttons* back = nullptr;
    BuyIn* buyIn = nullptr;
    std::int64_t toldAt = 0;  // in ticks
    std::string sentAway;     // by this event
};

// What a game's file in games/ defines, under its id.
using TableMaker = std::unique_ptr<ServerTable> (*)(const HostSpec&);
template <class Game>
std::unique_ptr<ServerTable> tableOf(const HostSpec& spec) {
    return std::make_unique<Game>(spec);
}

}  // namespace multiplayer
