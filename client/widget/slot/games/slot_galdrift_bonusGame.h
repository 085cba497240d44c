// A bonus game with twenty tiles that hide faces. The player turns tiles until three show the same face. If this is a
// hero, the hero leads the next free games. If it is the fog thief, there are no more free games.
#pragma once

#include "client/widget/slot/RevealStage.h"
#include "records/slots/games/slot_galdrift.h"

#include <optional>

struct HeroPick {
    std::vector<const slots::galdrift::Face*> found = {};  // the faces on the tiles that the player turns, in order
    const slots::galdrift::Hero* next = nullptr;           // the hero who was found; null: the thief was found
    std::optional<Money> won = {};  // what the free games have won so far; empty if the server doesn't say so
};

class slot_galdrift_bonusGame : public RevealStage {
public:
    slot_galdrift_bonusGame(HeroPick, Done);

private:
    struct Tile {
        int cover;
        const slots::galdrift::Face* face;
        Clip* figure;
    };

    void begin(Done) override;
    void open(int tile, int pick, Done) override;
    void showResult(Done) override;

    void showHero(Done);
    void showThief(Done);
    void leave(Done);  // ends the bonus game, behind a gate that closes and opens

    Clip& playOver(int tile, const slots::galdrift::ScaledClip&);
    void shineOn(const slots::galdrift::Face&);
    std::vector<int> unturned() const;

    const HeroPick picks;
    Node &under, &shines;  // the layers under and over the tiles
    Node* amount = nullptr;
    std::vector<Tile> turned;
};
