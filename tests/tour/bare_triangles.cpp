#include "tests/tour/bare_triangles.hpp"

#include <EGL/egl.h>
#include <GLES2/gl2.h>
#include <ctime>

namespace tour {
namespace {

struct Attribute {
  int size, type, isNormalized, stride;
  void* offset;
};

/// One call of `glDrawElements`, with all that it depends on.
struct Draw {
  int program, texture, frame, blendFrom, blendTo;
  std::array<int, 4> view, scissor;
  float up;
  std::array<Attribute, 4> attributes;
  unsigned vertices, indices;
  int count;
};

bool isNoting = false;
std::vector<Draw> draws;
std::vector<unsigned> buffers;
unsigned vertices = 0, indices = 0;

template <class F>
F Find(const char* name) {
  return reinterpret_cast<F>(eglGetProcAddress(name));
}

int Get(unsigned what) {
  int value = 0;
  glGetIntegerv(what, &value);
  return value;
}

}  // namespace
}  // namespace tour

// The game calls these in place of the driver's.

void glBufferData(GLenum target, GLsizeiptr size, const void* data, GLenum usage) {
  static const auto call = tour::Find<PFNGLBUFFERDATAPROC>("glBufferData");
  call(target, size, data, usage);
  if (!tour::isNoting) return;
  const int before = tour::Get(target == GL_ARRAY_BUFFER ? GL_ARRAY_BUFFER_BINDING : GL_ELEMENT_ARRAY_BUFFER_BINDING);
  unsigned copy = 0;
  glGenBuffers(1, &copy);
  glBindBuffer(target, copy);
  call(target, size, data, GL_STATIC_DRAW);
  glBindBuffer(target, unsigned(before));
  tour::buffers.push_back(copy);
  (target == GL_ARRAY_BUFFER ? tour::vertices : tour::indices) = copy;
}

void glDrawElements(GLenum mode, GLsizei count, GLenum type, const void* from) {
  static const auto call = tour::Find<PFNGLDRAWELEMENTSPROC>("glDrawElements");
  call(mode, count, type, from);
  if (!tour::isNoting) return;
  using tour::Get;
  tour::Draw draw{Get(GL_CURRENT_PROGRAM),
                  Get(GL_TEXTURE_BINDING_2D),
                  Get(GL_FRAMEBUFFER_BINDING),
                  Get(GL_BLEND_SRC_RGB),
                  Get(GL_BLEND_DST_RGB),
                  {},
                  {},
                  0,
                  {},
                  tour::vertices,
                  tour::indices,
                  count};
  glGetIntegerv(GL_VIEWPORT, draw.view.data());
  glGetIntegerv(GL_SCISSOR_BOX, draw.scissor.data());
  glGetUniformfv(unsigned(draw.program), glGetUniformLocation(unsigned(draw.program), "up"), &draw.up);
  for (unsigned i = 0; i < draw.attributes.size(); ++i) {
    auto& [size, kind, isNormalized, stride, offset] = draw.attributes[i];
    glGetVertexAttribiv(i, GL_VERTEX_ATTRIB_ARRAY_SIZE, &size);
    glGetVertexAttribiv(i, GL_VERTEX_ATTRIB_ARRAY_TYPE, &kind);
    glGetVertexAttribiv(i, GL_VERTEX_ATTRIB_ARRAY_NORMALIZED, &isNormalized);
    glGetVertexAttribiv(i, GL_VERTEX_ATTRIB_ARRAY_STRIDE, &stride);
    glGetVertexAttribPointerv(i, GL_VERTEX_ATTRIB_ARRAY_POINTER, &offset);
  }
  tour::draws.push_back(draw);
}

namespace tour {

BareTriangles::BareTriangles() { isNoting = true; }

BareTriangles::~BareTriangles() {
  isNoting = false;
  glDeleteBuffers(int(buffers.size()), buffers.data());
  buffers.clear();
  draws.clear();
}

void BareTriangles::DrawAgain() const {
  isNoting = false;
  for (auto& draw : draws) {
    glUseProgram(unsigned(draw.program));
    glUniform1f(glGetUniformLocation(unsigned(draw.program), "up"), draw.up);
    glBindTexture(GL_TEXTURE_2D, unsigned(draw.texture));
    glBindFramebuffer(GL_FRAMEBUFFER, unsigned(draw.frame));
    glBlendFunc(unsigned(draw.blendFrom), unsigned(draw.blendTo));
    glViewport(draw.view[0], draw.view[1], draw.view[2], draw.view[3]);
    glScissor(draw.scissor[0], draw.scissor[1], draw.scissor[2], draw.scissor[3]);
    glBindBuffer(GL_ARRAY_BUFFER, draw.vertices);
    for (unsigned i = 0; i < draw.attributes.size(); ++i) {
      auto& [size, kind, isNormalized, stride, offset] = draw.attributes[i];
      glVertexAttribPointer(i, size, unsigned(kind), bool(isNormalized), stride, offset);
    }
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, draw.indices);
    glDrawElements(GL_TRIANGLES, draw.count, GL_UNSIGNED_SHORT, nullptr);
  }
  glFinish();
}

double GetCpuSeconds() {
  timespec now{};
  clock_gettime(CLOCK_PROCESS_CPUTIME_ID, &now);
  return double(now.tv_sec) + double(now.tv_nsec) * 1e-9;
}

}  // namespace tour
