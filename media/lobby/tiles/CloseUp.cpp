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
    {kiteRunner, {0, -250}, 70, false},        {orangeHedgehog, {0, -204}, 92, false},  {ringmaster, {0, -308}, 62, false},
    {bulldog, {0, -300}, 80, false},        {snowQueen, {-30, -350}, 35, true},        {nileQueen, {-10, -346}, 31, true},
    {carnivalLlama, {6, -300}, 74, false},     {pearlTurtle, {2, -302}, 78, false},       {operaLady, {0, -234}, 43, false},
    {courtDancer, {-12, -350}, 34, true},      {lanternOtter, {-2, -240}, 66, false},   {maskedLady, {8, -350}, 37, false},
    {dragon, {-10, -342}, 62, true},          {moonRabbit, {-20, -276}, 62, false},     {highlandCow, {0, -236}, 96, true},
    {coinTiger, {-4, -274}, 70, false},      {witchOwl, {0, -220}, 92, false},        {templeElephant, {-4, -206}, 92, false},
    {stridingPeacock, {-8, -262}, 72, true},  {goldenLion, {14, -296}, 80, false},     {roofPoodle, {2, -312}, 76, false},
    {lightKeeper, {-6, -310}, 80, true},       {seaKing, {2, -312}, 68, false},          {blueDriver, {10, -322}, 78, false},
    {scarletMacaw, {14, -352}, 64, false},    {fishingHeron, {76, -352}, 62, false},  {jugglingSeal, {-4, -270}, 82, false},
    {challenger, {4, -320}, 38, false}};

}  // namespace

Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left) {
    const Head& head = *std::ranges::find(heads, &who, &Head::of);
    const double zoom = half / head.half, way = head.left == left ? 1 : -1;
    return starring(who, middle - Point{way * head.middle.x, head.middle.y} * zoom, way * zoom);
}

}  // namespace art
