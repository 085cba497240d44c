/*
 * Keeps the scripted rounds for the two games as literal data and hands out the list that fits a
 * given game. The overload for a whole spec looks at the game held in it and forwards to the
 * overload for that game, so callers need not know which one they play. Each list is built on the
 * first call and lives until the program ends, which lets callers keep references to it. A round's
 * figures depend on each other: a changed tile or card, act or bet also changes the hands, the
 * stake and the amount that comes back.
 */
#include "tour/banker/plays.h"

// The pieces go two to each box in turn, then two to the banker, then one by one as they are
// drawn. In "three boxes", box 1 splits 9S 9H, and the new hand is called 10. The stakes are 1500
// on box 1 and 500 on each other box, 2500 in all. Only the natural on box 2 pays, 500 + 750 =
// 1250.
const std::vector<BankerPlay>& playsOf(const banker::BlackjackSpec&) {
    using enum banker::ButtonAct;
    // clang-format off
    static const std::vector<BankerPlay> plays{
        {"win", "TS 4H 9D 8C 6S", {"2"}, {{hit}, {stand}}, {{"2", "TS 4H 6S", "20"}, {"banker", "9D 8C", "17"}}, 500, 1000},
        {"natural", "AS KS 9D 5C", {"2"}, {}, {{"2", "AS KS", "21"}, {"banker", "9D 5C", "14"}}, 500, 1250},
        {"push", "TS 8H 9D 9C", {"1"}, {{stand}}, {{"1", "TS 8H", "18"}, {"banker", "9D 9C", "18"}}, 500, 500},
        {"bust", "TS 6H 9D 5C QH", {"3"}, {{hit}}, {{"3", "TS 6H QH", "26"}, {"banker", "9D 5C", "14"}}, 500, 0},
        {"banker bust", "TS 3H 6D 2C 7H KD", {"2"}, {{stand}}, {{"banker", "6D 2C 7H KD", "25"}}, 500, 1000},
        {"double", "5S 6H 9D 9C TD", {"2"}, {{doubleDown}}, {{"2", "5S 6H TD", "21"}}, 1000, 2000},
        {"split", "8S 8H 9D 9C 2D 9H KC", {"2"}, {{split}, {hit}, {stand}, {stand}},
         {{"2", "8S 2D KC", "20"}, {"20", "8H 9H", "17"}}, 1000, 1000, true},
        {"insurance won", "TS JH AD KC", {"2"}, {{insure}, {stand}}, {{"banker", "AD KC", "21"}}, 750, 750, true},
        {"insurance lost", "TS 9H AD 7C", {"1"}, {{insure}, {stand}}, {{"banker", "AD 7C", "18"}}, 750, 1000},
        {"three boxes", "9S 9H QD AC 7S 7D 6H TC 9C 2H 5C 4D QS 3S", {"1", "2", "3"},
         {{split}, {stand}, {doubleDown}, {hit}, {hit}},
         {{"1", "9S 9C", "18"}, {"10", "9H 2H 5C", "16"}, {"2", "QD AC", "21"}, {"3", "7S 7D 4D QS", "28"},
          {"banker", "6H TC 3S", "19"}}, 2500, 1250, true}};
    // clang-format on
    return plays;
}

// Each box gets three tiles, then the banker four, and each call draws one more. The numbers after
// an act are places of tiles to swap. In "win", 0_1 0_2 make 3 against 7 for 3_4, so the call is
// refused until places 0 and 2 are swapped.
const std::vector<BankerPlay>& playsOf(const banker::DominoSpec&) {
    using enum banker::ButtonAct;
    // clang-format off
    static const std::vector<BankerPlay> plays{
        {"win", "0_1 0_2 3_4 2_6 4_6 4_4 1_1 3_3", {"2"}, {{.act = call, .refused = true}, {call, 0, 2}, {ready}},
         {{"2", "3_4 0_2 0_1 3_3", "9 7", "box_win"}, {"banker", "2_6 4_6 4_4 1_1", "8 0"}}, 1000, 2000},
        {"loss", "0_5 0_3 1_1 3_6 5_5 1_2 0_4 1_6", {"2"}, {{call}, {.act = ready, .refused = true}, {ready, 1, 2}},
         {{"2", "0_5 1_1 0_3 1_6", "7 0", "box_lose"}, {"banker", "3_6 5_5 1_2 0_4", "9 7"}}, 1000, 0},
        {"fold", "0_1 0_2 3_4 2_6 4_6 4_4 1_1", {"1"}, {{fold}},
         {{"1", "0_1 0_2 3_4", "3 7", "box_fold"}, {"banker", "2_6 4_6 4_4 1_1", "8 0"}}, 500, 0},
        {"bonus", "1_1 2_2 0_0 3_6 5_5 4_5 4_6 4_4", {"2"}, {{call}, {.act = ready, .refused = true}, {ready, 0, 3}},
         {{"2", "4_4 2_2 0_0 1_1", "2 2", "bonus_doubles box_win"}, {"banker", "3_6 5_5 4_5 4_6", "9 9"}}, 1000, 7000, true},
        {"banker's bonus", "0_5 0_3 1_1 5_6 6_6 4_6 4_5 1_2", {"2"}, {{call}, {ready}},
         {{"2", "0_5 0_3 1_1 1_2", "8 5", "box_lose"}, {"banker", "4_6 4_5 5_6 6_6", "9 3", "bonus_big"}}, 1000, 0},
        // A hand's first two tiles must not be worth less than the rest, unless no arrangement of the hand avoids that.
        // The first three tiles of box 1 are such a hand, so the player may call.
        {"three boxes", "0_5 0_6 1_6 1_3 2_3 0_1 0_4 2_2 0_3 2_6 4_6 4_4 1_1 3_5 1_2", {"1", "2", "3"},
         {{call}, {ready, 0, 3, "1"}, {fold}, {call}, {ready}},
         {{"1", "3_5 0_6 1_6 0_5", "4 2", "box_lose"}, {"2", "1_3 2_3 0_1", "9 1", "box_fold"},
          {"3", "0_4 2_2 0_3 1_2", "8 6", "box_win"}}, 2500, 2000, true}};
    // clang-format on
    return plays;
}

const std::vector<BankerPlay>& playsOf(const banker::BankerSpec& spec) {
    // The return type must be a reference. With a plain auto the lambda would return a copy of the
    // list, and the function would return a reference to a dead temporary.
    return std::visit(
        [](const auto& game) -> auto& { return playsOf(game); }, spec.game);
}
