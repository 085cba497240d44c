// The storm bonus. Five weather symbols stand above the reels (`Sign`). In the storm they roll small reels of their
// own, one after another, to win money or a symbol. Each won symbol brings a fever (`Fever`): further spins in which
// one symbol stays wherever it lands.
#pragma once

#include "client/widget/slot/games/slot_tavrenic_sky.h"
#include "client/widget/slot/replies.h"

#include <array>
#include <deque>

class slot_tavrenic_bonusReelPanel;

class slot_tavrenic_storm {
public:
    struct Roll {
        int sign;  // the index of the weather symbol that rolls, from 0
        // The symbols on its three small reels, and the three on which they stop.
        std::vector<std::string> codes, result;
        Money won;
        std::string wildChange;   // the symbol that replaces wilds on the small reels; empty: wilds stay
        int row;                  // the row to light in the table of rewards, from 1
        std::string feverSymbol;  // the symbol that is won for a fever; empty: none
    };
    struct Fever {
        slots::AllSameAward award;
        Money amount;
        std::string symbol;  // the symbol with which the fever was won, as in `Roll::feverSymbol`
    };
    struct StormData {
        std::vector<slots::Cell> cells;
        std::vector<std::vector<Roll>> passes;  // in each pass, each weather symbol rolls once
        std::vector<Fever> fevers;
    };
    // Reads the storm from a reply. Data that can't be read is skipped, since the server has paid the money already.
    static StormData read(const Json& game, const slots::DrawResult&, const slots::SlotSpec&, const slots::Setup&);

    slot_tavrenic_storm(const Playfield&, slot_tavrenic_sky&);

    void play(const StormData&, Done over);  // plays the storm until the last roll is over
    // Adds an amount to the win field, counting up. `showRemainder` shows how much remains to be counted.
    void countIntoWin(Money, std::function<void(Money remaining)> showRemainder, Done);

    void light(std::string_view feverSymbol, Done lit);  // lights the latest won symbol with this name
    void dropSymbol();

private:
    struct Sign {
        Clip* clip;
        std::deque<Clip*> circles = {};  // one for each remaining roll; only the first is visible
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
    void showRollResult();
    void showMoney();
    void winSymbol();
    void markRow();
    void closePanels();

    const Playfield field;
    slot_tavrenic_sky& sky;
    Node& signLayer;
    std::array<Sign, slots::tavrenic::signCount> signs;
    // The symbols that were won for fevers and aren't used yet.
    std::map<std::string, std::vector<Node*>, std::less<>> symbols;
    Node *litSymbol = nullptr, *turningLight = nullptr;

    // ---- of the storm that is played
    const StormData* draw = nullptr;
    Done over;
    Node* stormLayer = nullptr;
    std::size_t pass = 0, rollIndex = 0;
    const Roll* roll = nullptr;
    Money sum = 0;
    slot_tavrenic_bonusReelPanel* reels = nullptr;
    Node* rewards = nullptr;
};
