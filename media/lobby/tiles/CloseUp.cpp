#include "media/lobby/tiles/CloseUp.h"

#include "media/lobby/heroes/Cast.h"

#include <algorithm>

namespace art {

namespace {

struct Head {
    greeter::Hero* of;
    Point middle;
    double half;
    bool left;  // where it looks
};

using namespace greeter;

constexpr Head heads[] = {
    {kiteRunner, {0, -250}, 70, false},        {orangeHedgehog, {0, -196}, 60, false},  {ringmaster, {0, -308}, 62, false},
    {bulldog, {0, -300}, 80, false},        {snowQueen, {-30, -350}, 35, true},        {nileQueen, {-10, -346}, 31, true},
    {carnivalLlama, {0, -330}, 58, false},     {pearlTurtle, {2, -302}, 68, false},       {operaLady, {0, -234}, 43, false},
    {courtDancer, {-12, -350}, 34, true},      {lanternOtter, {-2, -240}, 66, false},   {maskedLady, {8, -350}, 37, false},
    {dragon, {-10, -342}, 62, true},          {moonRabbit, {-20, -276}, 62, false},     {highlandCow, {-48, -228}, 74, true},
    {coinTiger, {-4, -274}, 70, false},      {witchOwl, {-15, -239}, 76, false},        {templeElephant, {6, -160}, 50, false},
    {stridingPeacock, {-6, -284}, 36, true},  {goldenLion, {14, -296}, 80, false},     {roofPoodle, {2, -312}, 60, false},
    {lightKeeper, {-6, -310}, 70, true},       {seaKing, {2, -312}, 68, false},          {blueDriver, {30, -312}, 72, false},
    {scarletMacaw, {36, -368}, 44, false},    {fishingHeron, {78, -356}, 44, false},  {jugglingSeal, {-8, -274}, 58, false},
    {challenger, {4, -320}, 38, false}};

}  // namespace

Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left) {
    const Head& head = *std::ranges::find(heads, &who, &Head::of);
    const double zoom = half / head.half, way = head.left == left ? 1 : -1;
    return starring(who, middle - Point{way * head.middle.x, head.middle.y} * zoom, way * zoom);
}

}  // namespace art
