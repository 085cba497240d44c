// A player at a betting table: moves the fingers, and reads what the table shows. Throws when a move is impossible.
#pragma once

#include "client/screens/casino/BetTable.h"
#include "tour/World.h"

#include <set>

class TablePlayer {
public:
    TablePlayer(World& world, std::string_view table) : world(world), spec(*tables::find(table)) {}

    World& world;
    const tables::TableSpec& spec;

    void enter();  // opens the game from the lobby; its rules may then cover the table
    void closeRules();
    bool awaitBets(const std::function<void(TablePlayer&)>& meanwhile = {});     // returns false if the bets don't open
    void startPlaying(const std::function<void(TablePlayer&)>& meanwhile = {});  // closes the rules first
    bool tryToPress(tables::ButtonAct);
    void press(tables::ButtonAct);
    // The bar's buttons that look as if they could be pressed. Throws if one of them can't be, or if another one can.
    std::set<tables::ButtonAct> aliveButtons() const;
    // Presses SPIN, DEAL or START, or NEXT if there are no bets. At a shared table presses CONFIRM, and closes the
    // message that follows.
    void draw();
    void place(std::string_view area, int chips = 1);
    void hold(std::string_view area);
    void tapAt(Point, double seconds = 0.05);
    void close(Node& overlay);

    // The next three functions are only for shared tables.
    void enterAt(int second);  // leaves the lobby at this second of the table's round
    std::string actionName(std::string_view what) const { return std::string(what).append(spec.clock->game); }
    int secondsLeft() const;  // as the countdown's rings show them
    bool lit(tables::ButtonAct) const;
    Money chosenChip() const;  // the value of the chosen chip; throws if the chip looks different in the tray
    bool sees(const Art& notice) const;

    bool betting() const;
    bool mayLeave() const;
    bool headerShowsWaiting() const;
    // The value of the player's chips on the area. Where chips are scattered over it, only confirmed ones count.
    Money lyingOn(std::string_view area) const;
    Money shown() const;    // the balance in the header
    Money balance() const;  // the balance in the stand-in's ledger

    Node& layer(tables::Layer which) const { return table().layer(which); }
    tables::BetAreas& areas() const;
    tables::BottomBar& bar() const;
    const HeaderSkin& header() const;  // the header of the player's brand
    Node& backButton() const;

    // What is visible in a node, from the lowest to the topmost.
    static std::vector<std::string> textsIn(const Node& node) { return ::textsIn(node); }
    std::vector<std::string> picturesIn(const Node&, const std::vector<std::string>& amongKeys) const;
    const Node* find(const Node& in, const Picture&) const;  // returns the topmost of several

private:
    tables::BetTable& table() const;
    void touch(std::string_view area, double seconds);
    bool says(const Node& button, tables::ButtonAct) const;
    void run(double seconds) const;  // checks in every tick that the bets and the balance go together

    mutable NodeLink screen;
};
