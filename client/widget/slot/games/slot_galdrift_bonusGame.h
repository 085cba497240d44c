// Twenty tiles. Who lies on three of them plays the next free games; the fog thief ends them all.
#pragma once

#include "client/widget/slot/RevealStage.h"
#include "records/slots/games/slot_galdrift.h"

#include <optional>

struct HeroPick {
    std::vector<const slots::galdrift::Face*> found = {};  // tile by tile
    const slots::galdrift::Hero* next = nullptr;           // null: the thief
    std::optional<Money> won = {};                         // by the free games so far, where the server tells it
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

    void heroFound(Done);
    void thiefFound(Done);
    void leave(Done);  // through the gate

    Clip& playOver(int tile, const slots::galdrift::Show&);
    void shineOn(const slots::galdrift::Face&);
    std::vector<int> unturned() const;

    const HeroPick picks;
    Node &under, &shines;  // under the tiles; over them
    Node* amount = nullptr;
    std::vector<Tile> turned;
};
