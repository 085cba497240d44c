// A player at a betting table: what his fingers do there, and what he sees. Throws when he can't do what he is told to.
#pragma once

#include "client/screens/casino/BetTable.h"
#include "tour/World.h"

class TablePlayer {
public:
    TablePlayer(World& world, std::string_view table) : world(world), spec(*tables::find(table)) {}

    World& world;
    const tables::TableSpec& spec;

    void enter();  // from the lobby; the rules may lie over the table then
    void closeRules();
    bool awaitBets(const std::function<void(TablePlayer&)>& meanwhile = {});     // false: they don't open
    void startPlaying(const std::function<void(TablePlayer&)>& meanwhile = {});  // closes the rules first
    bool tryToPress(tables::Do);
    void press(tables::Do);
    void draw();  // presses SPIN, DEAL or START; without bets NEXT. Or CONFIRM, and closes its message
    void place(std::string_view area, int chips = 1);
    void hold(std::string_view area);
    void tapAt(Point, double seconds = 0.05);
    void close(Node& overlay);

    // At a shared table.
    void enterAt(int second);  // leaves the lobby at this second of the table's round
    std::string action(std::string_view what) const { return std::string(what).append(spec.clock->game); }
    int count() const;  // the seconds that are left, as the rings tell
    bool lit(tables::Do) const;
    Money chosenChip() const;  // what it is worth; it must look as in the tray
    bool sees(const Art& notice) const;

    bool betting() const;
    bool mayLeave() const;
    bool headerShowsWaiting() const;
    Money lyingOn(std::string_view area) const;  // of his chips; where they are scattered, the confirmed ones
    Money shown() const;                         // the balance that he sees
    Money balance() const;                       // by the operator's books

    Node& layer(tables::Layer which) const { return table().layer(which); }
    tables::BetAreas& areas() const;
    tables::BottomBar& bar() const;
    const HeaderSkin& header() const;  // his brand's
    Node& backButton() const;

    // What is visible in a node, from the lowest to the topmost.
    static std::vector<std::string> textsIn(const Node& node) { return ::textsIn(node); }
    std::vector<std::string> picturesIn(const Node&, const std::vector<std::string>& amongKeys) const;
    const Node* find(const Node& in, const Picture&) const;  // the topmost

private:
    tables::BetTable& table() const;
    void touch(std::string_view area, double seconds);
    bool says(const Node& button, tables::Do) const;
    void run(double seconds) const;  // sees in every tick that bets and balance go together

    mutable NodeLink screen;
};
