// The sounds of things on a gaming table and inside a machine. Each thing is played like an instrument, by a note.
// `stroke` creates a note for things whose pitch doesn't matter.
#pragma once

#include "media/sound/kit/Note.h"

namespace sound {

Note stroke(double size, double force, unsigned seed);  // size 1 is normal, a larger thing sounds deeper

Clip coin(const Note&);  // takes a note with a high pitch, such as 5000 Hz
Clip chip(const Note&);
Clip felt(const Note&);   // something soft set down on cloth
Clip knock(const Note&);  // wood
Clip latch(const Note&);  // a small part of oiled metal
Clip die(const Note&);
Clip thud(const Note&);    // only the low part of a blow: a tone that falls from 140 to 70 Hz
Clip snap(const Note&);    // only the high part of a blow, 3 to 8 kHz
Clip whoosh(const Note&);  // the note's length is the time in which the thing flies past

}  // namespace sound
