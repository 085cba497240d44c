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
    {kiteRunner, {-2, -256}, 80, false},        {orangeHedgehog, {0, -204}, 92, false},  {ringmaster, {-4, -278}, 76, false},
    {bulldog, {2, -284}, 80, true},        {snowQueen, {-30, -350}, 35, true},        {nileQueen, {-10, -346}, 31, true},
    {carnivalLlama, {6, -300}, 74, false},     {pearlTurtle, {2, -302}, 78, false},       {operaLady, {0, -234}, 43, false},
    {courtDancer, {-12, -350}, 34, true},      {lanternOtter, {0, -258}, 78, false},   {maskedLady, {8, -350}, 37, false},
    {dragon, {-6, -262}, 76, true},          {moonRabbit, {-32, -258}, 72, false},     {highlandCow, {0, -236}, 96, true},
    {coinTiger, {-2, -258}, 80, true},      {witchOwl, {0, -220}, 92, false},        {templeElephant, {-4, -206}, 92, false},
    {stridingPeacock, {-8, -262}, 72, true},  {goldenLion, {0, -262}, 84, false},     {roofPoodle, {2, -312}, 76, false},
    {lightKeeper, {-6, -310}, 80, true},       {seaKing, {0, -274}, 80, false},          {blueDriver, {10, -322}, 78, false},
    {scarletMacaw, {14, -352}, 64, false},    {fishingHeron, {76, -352}, 62, false},  {jugglingSeal, {-4, -270}, 82, false},
    {challenger, {4, -320}, 38, false}};

}  // namespace

Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left) {
    const Head& head = *std::ranges::find(heads, &who, &Head::of);
    const double zoom = half / head.half, way = head.left == left ? 1 : -1;
    return starring(who, middle - Point{way * head.middle.x, head.middle.y} * zoom, way * zoom);
}

}  // namespace art
