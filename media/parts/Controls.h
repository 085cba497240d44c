/*
 * Declares the drawing calls for slot symbols, interface controls, table pieces and whole
 * pictures. The controls draw on the caller's cairo context, while symbols and whole pictures come
 * back as a Layer. Colours travel as a Hue of three tones and the state of a button as an St, so
 * the caller holds that state and passes it at each drawing.
 */
#pragma once
#include "media/paint/Toolkit.h"
namespace art {
// Symbol numbers run from 0 to 12: seven pictures and the six signs A K Q J 10 9, 7 + 6 = 13.
constexpr int SYMBOLS = 13;
Layer symbol(int i);  // 0 scatter, 1 wild, 2 owl, 3 fox, 4 butterfly, 5 blue, 6 red flower, 7.. A K Q J 10 9
void leafLit(Figure& f, P a, P b, double w, double bend, C dark, C light, double depth = .6);
void petal(Figure& f, double a, double r0, double r1, double w, const Stops& col, double fat, double depth, P o);
Layer inset(const Layer& l, double d);

// ---- parts of the interface
enum class St { Up, Down, Off };
struct Hue { C hi, mid, lo; };  // light, body and deep tone of one colour
extern const Hue GREEN, BLUE, RED, VIOLET, AMBER, TEAL, NIGHT, PINK, STEELH;
// Each thread has its own copy, shared by the files that include this header. A change in one
// thread leaves the others as they were, and a new thread starts with these three tones.
inline thread_local Hue fieldGlass{hex(0x8fa4f0), hex(0x141a40), hex(0x05071a)};  // of all value boxes
// The default for `metal` is read at each call, so pointing rimMetal elsewhere changes later
// panels that leave it out.
void panel(cairo_t* c, double x, double y, double w, double h, double r, const Hue& hue, const Stops& metal = *rimMetal, double rim = 3, double alpha = 1);
void field(cairo_t* c, double x, double y, double w, double h, double r);  // sunken value box
void button(cairo_t* c, double x, double y, double w, double h, double r, const std::string& text, double size, const Hue& hue, St st = St::Up, const Draw& icon = nullptr);
void spinButton(cairo_t* c, double x, double y, double r, const std::string& text, const Hue& hue, St st = St::Up);
enum class Ico { Back, Info, Gear, Plus, Minus, Coin, People, Sound, Home, Cup, Auto };
void icon(cairo_t* c, Ico i, double x, double y, double r, C col = {1, 1, 1, 1});
void coin(cairo_t* c, double x, double y, double r);
// `val` is finished text; rounding and units are the caller's work.
void meter(cairo_t* c, double x, double y, double w, double h, const std::string& name, const std::string& val, const Hue& hue);
void goldText(cairo_t* c, const std::string& s, const Font& f, double x, double y, const Stops& metal = GOLD, C line = hex(0x1a0826), double lw = 2, double bevel = 2.2, double ax = .5);
void headerBar(cairo_t* c, const Hue& hue);
void headerItems(cairo_t* c, const std::string& text);
void slider(cairo_t* c, double x, double y, double w, double t, const Hue& hue);
void badge(cairo_t* c, double x, double y, double r, const std::string& t, const Hue& hue);

// ---- table things
void chip(cairo_t* c, double x, double y, double r, const std::string& val, int colour);
// Valid indexes are 0 to 8.
extern const C CHIP[9];
void card(cairo_t* c, double x, double y, double w, int rank, int suit, double rot = 0);  // rank 1..13, suit: spade heart diamond club; 0 = back
void die(cairo_t* c, double x, double y, double a, int n, const Hue& hue, double yaw = .6);
void suitPath(cairo_t* c, int suit, double x, double y, double s);
void wheel(cairo_t* c, double x, double y, double r, double rot);
bool redNumber(int n);

// ---- whole pictures
Layer forest();
Layer slotScreen();
Layer lobbyScreen();
Layer tableScreen();
Layer kitSheet();
}
