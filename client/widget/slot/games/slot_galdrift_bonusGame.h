// Twenty tiles that hide faces. The hero whom the player finds on three tiles leads the next free games; the fog thief
// ends all free games.
#pragma once

#include "client/widget/slot/RevealStage.h"
#include "records/slots/games/slot_galdrift.h"

#include <optional>

struct HeroPick {
    std::vector<const slots::galdrift::Face*> found = {};  // the faces on the turned tiles, in order
    const slots::galdrift::Hero* next = nullptr;           // null: the thief
    std::optional<Money> won = {};  // what the free games have won so far, where the server says so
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
    void leave(Done);  // leaves the stage through the gate

    Clip& playOver(int tile, const slots::galdrift::Show&);
    void shineOn(const slots::galdrift::Face&);
    std::vector<int> unturned() const;

    const HeroPick picks;
    Node &under, &shines;  // `under` lies under the tiles, `shines` over them
    Node* amount = nullptr;
    std::vector<Tile> turned;
};
