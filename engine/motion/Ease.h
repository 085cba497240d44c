// How a tween gets from 0 to 1.
#pragma once

using Ease = double (*)(double);

double linear(double t);
double quadOut(double t);
double sineIn(double t);
double sineOut(double t);
double sineInOut(double t);
double cubicInOut(double t);
double expoInOut(double t);
double backIn(double t);
double backOut(double t);
double elasticOut(double t);  // swings past the end, less and less
