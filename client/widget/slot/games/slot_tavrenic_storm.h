// A storm. It gathers over the reels. Then each sign of the weather on the reels rolls three reels of its own, and wins
// money or a symbol. Fevers are played with the symbols that were won.
#pragma once

#include "client/screens/slot/replies.h"
#include "client/widget/slot/games/slot_tavrenic_sky.h"

#include <array>
#include <deque>

class slot_tavrenic_bonusReelPanel;

class slot_tavrenic_storm {
public:
    struct Roll {
        int sign;                                // its index, from 0
        std::vector<std::string> codes, result;  // of the sign's own reels
        Money won;
        std::string wildChange;   // what the wild on the sign's reels turns into; empty: the wild stays
        int row;                  // the row that the roll lights in the table of rewards, from 1
        std::string feverSymbol;  // the symbol that the roll has won for a fever; empty: none
    };
    struct Fever {
        slots::AllSameAward award;
        Money amount;
        std::string symbol;  // the same symbol as in `Roll::feverSymbol`
    };
    struct Draw {
        std::vector<slots::Cell> cells;
        std::vector<std::vector<Roll>> passes;  // each sign rolls once in each pass
        std::vector<Fever> fevers;
    };
    // Leaves out what can't be read: the server has settled the money already.
    static Draw read(const Json& game, const slots::DrawResult&, const slots::SlotSpec&, const slots::Setup&);

    slot_tavrenic_storm(const Playfield&, slot_tavrenic_sky&);

    void play(const Draw&, Done over);                                 // plays the storm up to the last roll
    void gather(Money, std::function<void(Money left)> source, Done);  // counts an amount onto that in the win field

    void light(std::string_view feverSymbol, Done lit);  // lights the symbol of that name that was won last
    void dropSymbol();

private:
    struct Sign {
        Clip* clip;
        std::deque<Clip*> circles = {};  // one for each cell of the sign; only the first is seen
    };

    Point middleOf(int sign) const;
    Clip& put(const ClipArt&, int sign, Point middle, bool loops = false);
    void explode(int sign, Point middle);
    void throwSparks();
    void addCircles();
    void blow();

    void nextRoll();
    void rollAgain();
    void openPanels();
    void decide();
    void showMoney();
    void winSymbol();
    void markRow();
    void closePanels();

    const Playfield field;
    slot_tavrenic_sky& sky;
    Node& signLayer;
    std::array<Sign, slots::tavrenic::signCount> signs;
    std::map<std::string, std::vector<Node*>, std::less<>> symbols;  // fever symbols that are won and not used yet
    Node *lit = nullptr, *turning = nullptr;

    // ---- of the storm that is played
    const Draw* draw = nullptr;
    Done over;
    Node* stage = nullptr;
    std::size_t pass = 0, number = 0;
    const Roll* roll = nullptr;
    Money sum = 0;
    slot_tavrenic_bonusReelPanel* reels = nullptr;
    Node* rewards = nullptr;
};
