#include "client/widget/bonus/BonusReply.h"

BonusReply::BonusReply(const Json& reply, std::string_view token) : balance(balanceIn(reply)) {
    const Fields fields(reply), game = fields["game"], result = game["result"];
    std::string treasure;
    fields("status", status)["user"].amount(token, tokens);
    game("topwinner", winners)("arrangement", arrangement)("treasurebox", treasure);
    result("type", type)("winpos", sector)("others", others).amount("winamt", prize);
    treasureBox = treasure == "Y";
}
