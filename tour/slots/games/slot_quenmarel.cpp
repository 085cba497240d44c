#include "client/widget/slot/games/slot_quenmarel_CashTrain.h"
#include "tour/slots/OwnSigns.h"

namespace slot_quenmarel_tour {

bool isTrain(const Node& node) { return dynamic_cast<const slot_quenmarel_CashTrain*>(&node); }

extern const OwnSigns signs{.scene = isTrain, .pictureAfter = 290};

}  // namespace slot_quenmarel_tour
