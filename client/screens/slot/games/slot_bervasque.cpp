#include "records/slots/games/slot_bervasque.h"

#include "client/assets.h"
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"
#include "client/widget/slot/games/slot_bervasqueBonus.h"

class slot_bervasqueScreen : public Slot {
public:
    using Slot::Slot;

private:
    // Line 1 has a box on each side, and its left box never goes dark.
    void furnish() override {
        const slots::LineSpec& lines = spec.lines;
        auto& box =
            add(std::make_unique<Clip>(assets.gameAssetsManager.frames(numbered(lines.box, 1))), &playfield().frames);
        box.size(lines.boxSize.width, lines.boxSize.height);
        box.at(lines.boxX[0], lines.boxTop(0, std::ranges::find(lines.boxes[0], 1) - lines.boxes[0].begin()));
    }

    void showWins(Done done) override {
        Slot::showWins([this, done = std::move(done)] {
            frameScatters();
            done();
        });
    }

    void frameScatters() {
        // The scatter has to be the first symbol of the spec.
        const slots::Symbol& scatter = spec.symbols.front();
        const auto [width, height] = slots::bervasque::goldFrame.size;
        // Centres the frame on the cell. A frame of 120 on a cell of 100 starts at -10 and so
        // overhangs by 10 on both sides.
        const Area around{(spec.reel.cell.width - width) / 2, (spec.reel.cell.height - height) / 2, width, height};
        for (const slots::Cell cell : playfield().frames.markedCells())
            if (round.shown->at(cell) == scatter.code)
                if (Node* frame = playfield().frames.replaceClip(cell, scatter.clip, scatter.rate))
                    put(*frame, slots::bervasque::goldFrame, around, frame->scope().clock());
    }

    void playBonus(Done done) override { make<slot_bervasqueBonus>(*round.shown, std::move(done)); }
};

extern const SlotMaker slot_bervasque = slotOf<slot_bervasqueScreen>;
