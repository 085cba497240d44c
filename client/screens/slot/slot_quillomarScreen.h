// Before its free games Quillomar lies down over the second and fourth reel, row by row.
#pragma once

#include "client/screens/slot/Slot.h"

class slot_quillomarScreen : public Slot {
public:
    using Slot::Slot;

protected:
    void intro(Done) override;
    void pass(Done) override;

private:
    void addQuillomarImg(int row, Done);
};
