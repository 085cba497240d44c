// Before its free games Quillomar lies down over the second and fourth reel, row by row.
#include "client/screens/slot/screenOf.h"
#include "client/screens/slot/Slot.h"

class slot_quillomarScreen : public Slot {
public:
    using Slot::Slot;

private:
    static constexpr double firstRowSeconds = 2, rowSeconds = 0.5;

    void intro(Done done) override {
        if (inFree() || round.awarded == 0) return done();
        round.scope.motion().after(firstRowSeconds, [this, done = std::move(done)] { addQuillomarImg(1, done); });
    }

    void addQuillomarImg(int row, Done done) {
        for (const int column : spec.free.wildReels.front()) playfield().frames.cover({column, row});
        if (row == spec.grid.rows) return done();
        round.scope.motion().after(rowSeconds, [=, this] { addQuillomarImg(row + 1, done); });
    }

    // The lines that won the free games aren't shown one by one.
    void pass(Done done) override {
        if (!inFree() && round.awarded > 0) return done();
        Slot::pass(std::move(done));
    }
};

extern const SlotMaker slot_quillomar = slotOf<slot_quillomarScreen>;
