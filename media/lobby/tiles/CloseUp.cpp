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
    {kiteRunner, {-2, -256}, 80, false},        {orangeHedgehog, {0, -200}, 76, false},  {ringmaster, {-4, -278}, 76, false},
    {bulldog, {2, -284}, 80, true},        {snowQueen, {-4, -306}, 52, true},        {nileQueen, {-4, -300}, 60, true},
    {carnivalLlama, {3, -316}, 67, false},     {pearlTurtle, {2, -302}, 78, false},       {operaLady, {0, -258}, 58, false},
    {courtDancer, {-4, -286}, 62, true},      {lanternOtter, {0, -258}, 78, false},   {maskedLady, {6, -308}, 51, false},
    {dragon, {-6, -262}, 76, true},          {moonRabbit, {-32, -258}, 72, false},     {highlandCow, {0, -236}, 96, true},
    {coinTiger, {-2, -258}, 80, true},      {witchOwl, {-15, -239}, 76, false},        {templeElephant, {2, -186}, 70, false},
    {stridingPeacock, {-8, -262}, 72, true},  {goldenLion, {0, -262}, 84, false},     {roofPoodle, {2, -312}, 60, false},
    {lightKeeper, {-6, -310}, 70, true},       {seaKing, {0, -274}, 80, false},          {blueDriver, {30, -312}, 72, false},
    {scarletMacaw, {26, -360}, 55, false},    {fishingHeron, {77, -354}, 55, false},  {jugglingSeal, {-4, -270}, 82, false},
    {challenger, {4, -276}, 54, false}};

}  // namespace

Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left) {
    const Head& head = *std::ranges::find(heads, &who, &Head::of);
    const double zoom = half / head.half, way = head.left == left ? 1 : -1;
    return starring(who, middle - Point{way * head.middle.x, head.middle.y} * zoom, way * zoom);
}

}  // namespace art
