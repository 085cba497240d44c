// Lets the player choose which amounts the bet form asks for. The list is a small table, whose first row names the
// columns.
#pragma once

#include "client/screens/fourd/controls.h"
#include "client/screens/fourd/FourDData.h"

namespace fourd {

class InputWayPicker : public Picker {
public:
    InputWayPicker(FourDData&, const FourDSkin::Ways&, const Area&);

    void update() { select(data.inputType); }

private:
    FourDData& data;
};

}  // namespace fourd
