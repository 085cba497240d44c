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
    {kiteRunner, {14, -262}, 32, false},      {orangePicker, {-18, -308}, 34, false},  {ringmaster, {6, -326}, 36, true},
    {jazzLady, {10, -322}, 32, false},        {snowQueen, {2, -326}, 33, true},        {nileQueen, {-4, -304}, 33, true},
    {sambaDancer, {-8, -310}, 34, false},     {mermaid, {-14, -298}, 33, false},       {operaLady, {0, -212}, 40, false},
    {courtDancer, {10, -296}, 34, true},      {lanternGirl, {-8, -214}, 33, false},    {maskedLady, {4, -226}, 40, false},
    {dragon, {-16, -278}, 66, true},          {moonRabbit, {-8, -276}, 62, false},     {highlandCow, {-38, -204}, 62, true},
    {coinTiger, {-12, -186}, 84, false},      {witchOwl, {2, -240}, 76, false},        {templeElephant, {70, -212}, 64, false},
    {stridingPeacock, {16, -270}, 36, true},  {goldenLion, {14, -296}, 80, false},     {roofLady, {4, -316}, 33, false},
    {lightKeeper, {0, -314}, 37, true},       {raiderWithAxe, {0, -180}, 42, false},   {blueDriver, {0, -200}, 42, false},
    {scarletMacaw, {36, -368}, 44, false},    {fishingHeron, {104, -368}, 46, false},  {jugglingSeal, {0, -262}, 58, false},
    {challenger, {4, -314}, 36, false}};

}  // namespace

Drawing closeUp(greeter::Hero& who, Point middle, double half, bool left) {
    const Head& head = *std::ranges::find(heads, &who, &Head::of);
    const double zoom = half / head.half, way = head.left == left ? 1 : -1;
    return starring(who, middle - Point{way * head.middle.x, head.middle.y} * zoom, way * zoom);
}

}  // namespace art
